import { useRef } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { useAction } from '@/components/hooks/useAction'
import { type Load, useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Poster, PosterPicture, type PosterRef } from '@/components/poster/Poster'
import { posterRefusal, savePictureToAlbum } from '@/components/poster/savePictureToAlbum'
import { PartFailure } from '@/components/states/PartFailure'
import { getPictureSize } from '@/platform/media/pictures'
import { showToast } from '@/platform/overlays/toast'
import type { ShareScene } from '@/platform/partners/wechat'
import { useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'
import { shareLocalImage } from '@/session/wechatBridge'
import { getImageUrlByGlobal } from '@/store/theme'

import { CloseIcon } from './CloseIcon'

interface Props {
  isOpened: boolean
  backGroundPic: string
  /** The member's own. Without it, the poster would invite for nobody. */
  shareCode: Load<string>
  activityTime: string
  onInternalClose: () => void
}

const NOT_CAPTURED = '分享失败'

/** Each sends the poster to its scene in WeChat; the one without saves it. */
const ways: { icon: string; label: string; scene?: ShareScene }[] = [
  { icon: 'content/icon-share-friend-app.png', label: '微信好友', scene: 0 },
  { icon: 'content/icon-share-timeline-app.png', label: '朋友圈', scene: 1 },
  { icon: 'content/icon-share-save-app.png', label: '保存图片' },
]

function tellNotCaptured(error: unknown) {
  captureException(error)
  showToast({ title: NOT_CAPTURED })
}

/** The member's invitation as a picture, to be sent through WeChat or saved. */
export function PosterShare({ isOpened, backGroundPic, shareCode, activityTime, onInternalClose }: Props) {
  const look = useLook()
  const { width, height, insets } = useWindow()
  const poster = useRef<PosterRef>(null)
  const size = usePosterSize(backGroundPic)
  const isCodeMissing = shareCode.loading || shareCode.failed

  const send = useAction(async (scene?: ShareScene) => {
    const capture = poster.current?.capture
    if (!capture) return undefined
    if (scene === undefined) {
      await savePictureToAlbum(capture, posterRefusal, NOT_CAPTURED)
      return undefined
    }
    const imageUrl = await capture()
    return async () => {
      onInternalClose()
      if (await shareLocalImage({ scene, imageUrl })) showToast({ title: '分享成功' })
    }
  }, tellNotCaptured)

  return (
    <OverlayPopup
      isOpened={isOpened}
      overlayStyle="model"
      actionSheetTitle="邀请海报"
      hideTitle
      onClose={onInternalClose}
      onOverlayClick={onInternalClose}
    >
      <View style={[look.screen, { width, height }]}>
        {/* The popup fills the screen, and so covers its own mask. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={onInternalClose}
        />
        <View style={look.card}>
          <Poster ref={poster} style={size}>
            {!!backGroundPic && <PosterPicture src={backGroundPic} style={[look.picture, size]} />}
            <View style={look.invitation}>
              <PosterPicture src={getImageUrlByGlobal('zuv-app-new.jpg')} style={look.app} />
              {shareCode.failed ? (
                <PartFailure text="邀请码加载失败" onRetry={shareCode.reload} />
              ) : (
                <Text style={look.line}>
                  注册时填写邀请码<Text style={look.code}>{shareCode.data}</Text>哦～
                </Text>
              )}
              <Text style={look.time}>{`活动时间：${activityTime}`}</Text>
            </View>
          </Poster>
        </View>
        <CloseIcon style={look.close} onPress={onInternalClose} />
        <View collapsable={false} style={[look.bar, { paddingBottom: insets.bottom }]}>
          <Text style={look.title}>分享至</Text>
          <View style={look.ways}>
            {ways.map(({ icon, label, scene }) => (
              <Pressable
                key={label}
                role="button"
                disabled={isCodeMissing}
                style={[look.way, isCodeMissing && look.waiting]}
                onPress={() => void send.run(scene)}
              >
                <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
                <Text style={look.label}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </OverlayPopup>
  )
}

/** In its picture's proportions, as far as the screen lets it. A picture that cannot be measured fills a usual card. */
function usePosterSize(picture: string) {
  const window = useWindow()
  const height = 0.6 * window.height
  const measure = () => getPictureSize(picture)
  const natural = useLoad(!!picture && measure, [picture], captureException, { keep: true }).data
  const width = natural?.height ? (height * natural.width) / natural.height : getPx(560)
  return { width: Math.min(width, window.width), height }
}

const useLook = createLook({
  /** It lifts the card by 150, of which the close icon below it accounts for 46. */
  screen: { alignItems: 'center', justifyContent: 'center', paddingBottom: 208 },
  card: { borderRadius: 20, overflow: 'hidden', backgroundColor: '#fff' },
  picture: { borderRadius: 22 },
  invitation: { position: 'absolute', left: 0, right: 0, bottom: 28, alignItems: 'center', rowGap: 10 },
  app: { width: 240, height: 240, borderRadius: 8 },
  line: { fontSize: 26, color: '#333', textAlign: 'center' },
  code: { fontWeight: 700 },
  time: { fontSize: 18, color: '#999', textAlign: 'center' },
  close: { marginTop: 20 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 300,
    backgroundColor: '#fff',
    boxShadow: '0 -1px 0 rgba(0, 0, 0, 0.08)',
  },
  title: { marginVertical: 40, fontSize: 26, color: '#999', textAlign: 'center' },
  ways: { flexDirection: 'row', justifyContent: 'space-around' },
  way: { width: '30%', alignItems: 'center', rowGap: 16 },
  waiting: { opacity: 0.4 },
  icon: { width: 60, height: 60 },
  label: { fontSize: 26, color: '#333' },
})
