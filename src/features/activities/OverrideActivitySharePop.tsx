import { type ReactNode, useEffect, useState } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useThrottled } from '@/components/hooks/useThrottled'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { PosterPopup } from '@/components/poster/PosterPopup'
import { preloadPictures } from '@/platform/media/pictures'
import { MemberError } from '@/platform/MemberError'
import { useIsPageShown, usePageInstance } from '@/platform/navigation/PageHost'
import { decodeQuery } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { useLatest } from '@/platform/useLatest'
import type { Id } from '@/services/client'
import { getActivityJhCode } from '@/services/mall/miniProgramCode'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { shareWeapp } from '@/session/wechatBridge'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { useStore } from '@/store/store'

import { ActivityPoster, type PosterMaterial } from './ActivityPoster'

interface Props {
  entity: MallActivityDetail
  onShareOpenedChange?: (isOpened: boolean) => void
  style?: StyleProp<ViewStyle>
  /** What the member taps. */
  children: ReactNode
}

async function loadMaterial({ id, pageInfo }: MallActivityDetail, subsiteId: Id): Promise<PosterMaterial> {
  const picture = pageInfo?.sharePosterPicture?.url || pageInfo?.picture?.url
  const [{ data: code }, isPictureThere] = await Promise.all([
    getActivityJhCode({ s: subsiteId, c: id }),
    picture && preloadPictures([picture]).catch(() => false),
  ])
  if (!code) throw new MemberError('生成二维码失败')
  if (!picture || !isPictureThere) throw new MemberError('读取图片失败')
  return { picture, code: `data:image/png;base64,${code}` }
}

/** Makes its children the share button of an activity, which opens the activity's poster. */
export function OverrideActivitySharePop({ entity, onShareOpenedChange, style, children }: Props) {
  const page = usePageInstance()
  const isShown = useIsPageShown()
  const subsiteId = useStore((state) => state.subsite.entity?.id) ?? ''
  const owner = `${subsiteId} ${entity.id}`
  const [made, setMade] = useState<{ owner: string; material: PosterMaterial; isOpened: boolean }>()
  const poster = made?.owner === owner ? made : undefined
  const isOpened = !!poster?.isOpened

  const open = useAction(async () => {
    const material =
      poster?.material ??
      (await showLoadingWhile({ title: '生成海报图...' }, () => loadMaterial(entity, subsiteId)))
    setMade({ owner, material, isOpened: true })
  }, '生成二维码失败')
  const onShareClick = useThrottled(open.run, 2000)

  const tellOpened = useLatest((opened: boolean) => onShareOpenedChange?.(opened))
  useEffect(() => {
    if (!isOpened) return
    tellOpened(true)
    return () => tellOpened(false)
  }, [isOpened, tellOpened])

  const track = (shareType: string) =>
    Sensors.track(SensorsEvent.ActivitiesShareClick, {
      share_type: shareType,
      activities_id: entity.id,
      activities_name: entity.basicInfo?.name,
    })

  async function sharePage() {
    const isShared = await shareWeapp({
      thumbImageUrl: poster?.material.picture,
      title: page.config.navigationBarTitleText ?? '',
      path: page.path,
      params: decodeQuery(page.params),
    })
    if (isShared) showToast({ title: '分享成功' })
    track('发给好友')
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label="分享"
        {...useTouchArea()}
        style={style}
        onPress={() => onShareClick()}
      >
        {children}
      </Pressable>
      {poster && (
        <PosterPopup
          visible={isOpened && isShown}
          onClose={() => setMade((last) => last && { ...last, isOpened: false })}
          onSave={(isSaved) => isSaved && track('保存图片')}
          onShare={() => void sharePage()}
        >
          <ActivityPoster activity={entity} {...poster.material} />
        </PosterPopup>
      )}
    </>
  )
}
