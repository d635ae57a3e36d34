import type { RefObject } from 'react'
import type { View } from 'react-native'

import { measureElement } from '@/platform/measure'
import { getWindow } from '@/platform/window'
import type { VideoObserver } from '@/store/slices/video'

/** Milliseconds. React Native tells nobody that a view comes into sight. */
const LOOK_EVERY = 250

async function isInSight(element: RefObject<View | null>) {
  const { width, height } = getWindow()
  const place = await measureElement(element).catch(() => undefined)
  return (
    place !== undefined &&
    place.x < width &&
    place.x + place.width > 0 &&
    place.y < height &&
    place.y + place.height > 0
  )
}

/** Tells again and again of each video whether it is on the screen, at least in part. */
export function observeVideos(report: (videoId: string, isVisible: boolean) => void): VideoObserver {
  const videos = new Map<string, RefObject<View | null>>()
  let timer: ReturnType<typeof setInterval> | undefined

  async function look(videoId: string, element: RefObject<View | null>) {
    const round = timer
    const isVisible = await isInSight(element)
    if (timer === round && videos.get(videoId) === element) report(videoId, isVisible)
  }

  function disconnect() {
    clearInterval(timer)
    timer = undefined
  }

  return {
    watch(videoId, element) {
      videos.set(videoId, element)
      return () => {
        videos.delete(videoId)
        if (timer !== undefined) report(videoId, false)
      }
    },
    observe() {
      disconnect()
      timer = setInterval(() => {
        for (const [videoId, element] of videos) void look(videoId, element)
      }, LOOK_EVERY)
    },
    disconnect,
  }
}
