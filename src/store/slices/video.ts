import type { RefObject } from 'react'
import type { View } from 'react-native'

import { defineSlice, saves } from '../slice'

/** Knows which videos of a page are on the screen. */
export interface VideoObserver {
  /** Gives what ends it. */
  watch: (videoId: string, element: RefObject<View | null>) => () => void
  observe: () => void
  disconnect: () => void
}

interface State {
  currentPlayVideoId: string
  /** By the keys of the pages. */
  videoObserver: Record<string, VideoObserver | undefined>
  /** The videos of each page that play by themselves. */
  autoplayScope: Record<string, string[] | undefined>
  /** The page in front. */
  currentObserverScope: string
  /** The first one has been in sight longest. */
  viewportVideoIds: string[]
}

const initial: State = {
  currentPlayVideoId: '',
  videoObserver: {},
  autoplayScope: {},
  currentObserverScope: '',
  viewportVideoIds: [],
}

export const VIDEO_SAVE_PLAY_VIDEO_ID = 'video/savePlayVideoId'
export const VIDEO_SAVE_VIDEO_OBSERVER = 'video/saveVideoObserver'
export const VIDEO_SAVE_VIDEO_OBSERVER_SCOPE = 'video/saveVideoObserverScope'
export const VIDEO_SAVE_VIDEO_AUTOPLAY_SCOPE = 'video/saveVideoAutoplayScope'
export const VIDEO_SAVE_VIEWPORT_VIDEO = 'video/saveViewportVideo'

export const video = defineSlice(initial, {
  [VIDEO_SAVE_PLAY_VIDEO_ID]: saves('currentPlayVideoId'),
  [VIDEO_SAVE_VIDEO_OBSERVER]: (state, observers: State['videoObserver']) => ({
    ...state,
    videoObserver: { ...state.videoObserver, ...observers },
  }),
  [VIDEO_SAVE_VIDEO_OBSERVER_SCOPE]: saves('currentObserverScope'),
  [VIDEO_SAVE_VIDEO_AUTOPLAY_SCOPE]: (state, scopes: State['autoplayScope']) => ({
    ...state,
    autoplayScope: { ...state.autoplayScope, ...scopes },
  }),
  [VIDEO_SAVE_VIEWPORT_VIDEO]: saves('viewportVideoIds'),
})
