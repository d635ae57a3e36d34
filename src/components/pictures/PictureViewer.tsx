import { useState } from 'react'
import {
  ActivityIndicator,
  Animated,
  Keyboard,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native'

import { Image } from '@/components/pictures/Image'
import { LightStatusBar } from '@/platform/LightStatusBar'
import { useBackHandler } from '@/platform/navigation/back'
import { onAppRoute } from '@/platform/navigation/router'
import { DialogFrame } from '@/platform/overlays/DialogFrame'
import { type Overlay, showOverlay } from '@/platform/overlays/overlay'
import { useWindow } from '@/platform/window'

import { spokenSteps } from '../inputs/spokenSteps'
import { createLook } from '../look'
import { useViewerGestures } from './useViewerGestures'

let viewer: Overlay | undefined

/** Opens pictures full screen, at the one with the index or the address. */
export function previewPictures(urls: string[], current: number | string = 0) {
  if (viewer || urls.length === 0) return
  Keyboard.dismiss()
  const index = typeof current === 'string' ? urls.indexOf(current) : current
  const stopListening = onAppRoute(close)
  viewer = showOverlay(<PictureViewer urls={urls} first={index in urls ? index : 0} onClose={close} />)

  function close() {
    stopListening()
    viewer?.destroy()
    viewer = undefined
  }
}

function PictureViewer({ urls, first, onClose }: { urls: string[]; first: number; onClose: () => void }) {
  const look = useLook()
  const { width, insets } = useWindow()
  const { index, position, transform, panHandlers, turn } = useViewerGestures(urls.length, first, onClose)
  useBackHandler(true, onClose)
  return (
    <DialogFrame label="图片预览" style={styles.screen}>
      <LightStatusBar />
      <View
        {...panHandlers}
        accessible
        role="img"
        aria-label={`第${index + 1}张，共${urls.length}张`}
        {...spokenSteps('下一张', '上一张', turn)}
        style={styles.touched}
      >
        {urls.map((url, place) => {
          if (Math.abs(place - index) > 1) return null
          const translateX = position.interpolate({
            inputRange: [place, place + 1],
            outputRange: [0, -width],
          })
          return (
            <Animated.View key={place} style={[styles.page, { transform: [{ translateX }] }]}>
              <Animated.View style={[styles.page, place === index && { transform }]}>
                <Picture url={url} />
              </Animated.View>
            </Animated.View>
          )
        })}
      </View>
      <View style={[look.bar, { top: insets.top }]}>
        {urls.length > 1 && <Text style={look.count}>{`${index + 1} / ${urls.length}`}</Text>}
        <Pressable role="button" aria-label="关闭" style={look.close} onPress={onClose}>
          <Text style={look.cross}>✕</Text>
        </Pressable>
      </View>
    </DialogFrame>
  )
}

function Picture({ url }: { url: string }) {
  const look = useLook()
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  return (
    <View style={styles.middle}>
      {state === 'loading' && <ActivityIndicator accessibilityLabel="加载中" color="#fff" size="large" />}
      {state === 'failed' && <Text style={look.count}>图片加载失败</Text>}
      <Image
        source={url}
        contentFit="contain"
        accessibilityLabel=""
        style={styles.picture}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { overflow: 'hidden', backgroundColor: '#000' },
  // A browser would keep two fingers for itself, and enlarge the whole app.
  touched: { flex: 1, ...(Platform.OS === 'web' && { touchAction: 'none', userSelect: 'none' }) },
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Phones load a picture in the size in which it is laid out. It stays sharp when it is enlarged to twice the screen;
  // in its own size, a large photo would end the Android app.
  picture: { position: 'absolute', inset: '-50%', transform: [{ scale: 0.5 }] },
})

const useLook = createLook({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  count: {
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderRadius: 32,
    fontSize: 30,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  close: {
    position: 'absolute',
    right: 16,
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  cross: { fontSize: 34, color: '#fff' },
})
