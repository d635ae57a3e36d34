import { MemberError } from '@/platform/MemberError'
import { encodeQuery } from '@/platform/navigation/url'
import { showDialog } from '@/platform/overlays/dialog'
import { type ShareScene, wechat, type WeChatAnswer } from '@/platform/partners/wechat'
import { mallOrigin } from '@/store/settings'
import { getState } from '@/store/store'

import { requestErrorHandler } from './requestErrorHandler'

/** Which build of a mini program opens. */
enum MiniProgramType {
  Release,
  Development,
  Experience,
}

interface MiniProgramPage {
  path: string
  /** As they are: they are encoded here. */
  params?: object
  /** Whose page it is: the mall group's own mini program unless told otherwise. */
  weappOriginalId?: string
  type?: MiniProgramType
}

interface SharedPage extends MiniProgramPage {
  title: string
  thumbImageUrl?: string
}

interface SharedWebpage {
  title: string
  description: string
  thumbnail: string
  path: string
  /** As they are: they are encoded here. */
  params?: object
  scene: ShareScene
}

export async function checkWXAvailable() {
  if (!(await wechat.isInstalled())) throw new MemberError('未安装微信')
  if (!(await wechat.supportsOpenPlatform())) throw new MemberError('请将微信更新至最新版本')
  return true
}

export async function isLeavingWanted() {
  const { confirm } = await showDialog({
    title: '提示',
    content: '为了给您提供更完善的服务，Zuv申请打开微信',
    cancelText: '关闭',
    confirmText: '去微信',
  })
  return confirm
}

/** Asks WeChat for something. The member hears of a failure here; callers only learn whether it went well. */
const withWeChat =
  <Request>(ask: (request: Request) => Promise<WeChatAnswer>, mayLeave = isLeavingWanted) =>
  async (request: Request) => {
    try {
      await checkWXAvailable()
      if (!(await mayLeave())) return false
      const { errCode, errStr } = await ask(request)
      if (errCode !== 0) throw new MemberError(`${errStr || '操作失败'} code: [${errCode}]`)
      return true
    } catch (error) {
      requestErrorHandler(error, '无法打开微信')
      return false
    }
  }

const getTenant = () => getState().tenant.entity

function describePage({
  path,
  params = {},
  weappOriginalId,
  type = MiniProgramType.Release,
}: MiniProgramPage) {
  const originalId = weappOriginalId ?? getTenant()?.weappOriginalId
  if (!originalId) throw new MemberError('打开小程序失败，未正确配置小程序原始id')
  const query = encodeQuery(params)
  const address = path.includes('?') ? [path, query].filter(Boolean).join('&') : `${path}?${query}`
  return { originalId, type, path: address }
}

const launch = async (page: MiniProgramPage) =>
  wechat.launchMiniProgram(describePage({ type: getTenant()?.miniProgramType, ...page }))

export const openWeapp = withWeChat(launch)

/** The member has just asked to pay, so nobody asks again. */
export const openWeappPay = withWeChat(launch, async () => true)

/** WeChat takes only small pictures. */
const toThumbnail = (picture: string) =>
  `${picture.replace(/\?.*/s, '')}?x-oss-process=image/resize,w_220/quality,Q_70`

export const shareWeapp = withWeChat(async ({ title, thumbImageUrl, ...page }: SharedPage) => {
  const logo = getTenant()?.logo ?? ''
  return wechat.shareMiniProgram({
    ...describePage(page),
    title,
    thumbImageUrl: thumbImageUrl === '' ? logo : toThumbnail(thumbImageUrl ?? logo),
    webpageUrl: mallOrigin,
  })
})

export const shareWebpage = withWeChat(
  async ({ title, description, thumbnail, path, params, scene }: SharedWebpage) => {
    const web = getTenant()?.web
    if (!web) throw new MemberError('无效的页面域名')
    const query = params ? `?${encodeQuery(params)}` : ''
    return wechat.shareWebpage({
      scene,
      title,
      description,
      thumbImageUrl: thumbnail,
      webpageUrl: `${web}/#${path}${query}`,
    })
  },
)

export const shareLocalImage = withWeChat(wechat.shareLocalImage)
