import { openWebPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { decodeOnce, pageUrl } from '@/platform/navigation/url'
import { showDialog } from '@/platform/overlays/dialog'
import { wechat } from '@/platform/partners/wechat'
import { captureException } from '@/services/errorReporter'
import { signing } from '@/store/settings'

const RELEASE = 0

async function signInMiniProgram(signUrl: string) {
  // It is cut out of an address, where it may be encoded already.
  const token = decodeOnce(signUrl.slice(signUrl.lastIndexOf('/') + 1))
  const { errCode } = await wechat.launchMiniProgram({
    originalId: signing.isProduction ? signing.appId : signing.testAppId,
    type: RELEASE,
    path: pageUrl('/pages/externel/view/view', {
      random: token,
      envType: signing.isProduction ? 'product' : 'test',
    }),
  })
  if (errCode !== 0) return
  const { confirm } = await showDialog({ title: '提示', content: '是否已经完成签署' })
  if (confirm) appRouter.redirectTo({ url: '/subpackages/distribution/index' })
}

/** Opens a distributor's contract for signing. The signing service has a mini program; any other link is a web page. */
export function signHandle(signUrl: string, beforeWebPage?: () => void) {
  if (signing.domain && signUrl.includes(signing.domain)) {
    signInMiniProgram(signUrl).catch(captureException)
    return
  }
  beforeWebPage?.()
  openWebPage(signUrl)
}
