import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, Text } from 'react-native'

import { SplashContentType, SplashSkipPosition } from '@/common/enums/splash'
import { useCountdown } from '@/components/hooks/useCountdown'
import { createLook } from '@/components/look'
import { useBackHandler } from '@/platform/navigation/back'
import { DialogFrame } from '@/platform/overlays/DialogFrame'
import type { OldLink } from '@/services/mall/popUpAd'
import type { SplashConfig } from '@/services/mall/splashAd'
import { track } from '@/session/tracking/tracker'
import { EC_SPLASHADS_ACTION, SplashActions } from '@/session/tracking/trackerEvents'

import { SplashImage } from './SplashImage'
import { SplashVideo } from './SplashVideo'

let hasReacted = false

/** Tells what the member did first. */
function report(adsId: number, action: SplashActions, trigger: string, link?: OldLink) {
  if (hasReacted) return
  hasReacted = true
  track({ name: EC_SPLASHADS_ACTION, trigger, data: { adsId, action, ...link } })
}

interface Props {
  config: SplashConfig
  type: SplashContentType
  splashId: number
  /** The content was tapped; it may have no link. */
  onPress: (link?: OldLink) => void
  onClose: () => void
}

/** An advert over the whole app, with a button to skip it and a count-down. */
export function Splash({ config, type, splashId, onPress, onClose }: Props) {
  const look = useLook()
  const [horizontal, vertical] = (config.position || SplashSkipPosition.RightTop).split('_') as [
    'LEFT' | 'RIGHT',
    'TOP' | 'BOTTOM',
  ]
  // With null, the advert stays until the member leaves it.
  const { countdown = 0 } = config
  const { left: secondsLeft = countdown, start } = useCountdown(countdown ?? 0)
  const begin = useEffectEvent(() => {
    if (countdown) start()
  })
  useEffect(() => begin(), [])

  const end = useEffectEvent(() => {
    onClose()
    report(splashId, SplashActions.Ended, 'onClose')
  })
  useEffect(() => {
    if (secondsLeft === 0) end()
  }, [secondsLeft])
  useBackHandler(true, onClose)

  function follow(link?: OldLink) {
    if (link) report(splashId, SplashActions.Click, 'onSplashClick', link)
    onPress(link)
  }

  return (
    <DialogFrame label="广告" style={styles.screen}>
      {type === SplashContentType.Video ? (
        <SplashVideo medias={config.videoContent} onPress={follow} />
      ) : (
        <SplashImage
          mode={config.carousel}
          medias={config.pictureContent}
          interval={config.interval}
          onClick={follow}
        />
      )}
      <Pressable
        role="button"
        style={[look.skip, look[horizontal], look[vertical]]}
        onPress={() => {
          onClose()
          report(splashId, SplashActions.Close, 'onCloseClick')
        }}
      >
        <Text style={look.label}>{secondsLeft ? `跳过 ${secondsLeft}` : '跳过'}</Text>
      </Pressable>
    </DialogFrame>
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: '#fff' } })

const useLook = createLook({
  skip: {
    position: 'absolute',
    width: 140,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  LEFT: { left: 32 },
  RIGHT: { right: 32 },
  TOP: { top: 208 },
  BOTTOM: { bottom: 96 },
  label: { fontSize: 26, color: '#fff' },
})
