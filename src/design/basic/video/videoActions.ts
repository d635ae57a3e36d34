import type { ProtocolNode } from '@/store/slices/protocol'
import {
  VIDEO_SAVE_PLAY_VIDEO_ID,
  VIDEO_SAVE_VIDEO_AUTOPLAY_SCOPE,
  VIDEO_SAVE_VIDEO_OBSERVER,
  VIDEO_SAVE_VIDEO_OBSERVER_SCOPE,
  VIDEO_SAVE_VIEWPORT_VIDEO,
  type VideoObserver,
} from '@/store/slices/video'
import type { Action, Deferred } from '@/store/store'

import { observeVideos } from './observeVideos'

// A scope is one open page or one pane of it: two pages of the same route never touch each other's videos.

/** Only one video plays at a time; the empty text stops it. */
export const saveCurrentPlayVideoId = (videoId: string): Action => ({
  type: VIDEO_SAVE_PLAY_VIDEO_ID,
  payload: videoId,
})

export const saveVideoObserver = (scope: string, observer: VideoObserver | undefined): Action => ({
  type: VIDEO_SAVE_VIDEO_OBSERVER,
  payload: { [scope]: observer },
})

/** Of the videos that play by themselves, the one that has been in sight longest plays. */
const saveVideoInSight =
  (scope: string, videoId: string, isVisible: boolean): Deferred =>
  (dispatch, getState) => {
    const { currentObserverScope, viewportVideoIds, autoplayScope } = getState().video
    if (scope !== currentObserverScope || viewportVideoIds.includes(videoId) === isVisible) return
    const inSight = isVisible
      ? [...viewportVideoIds, videoId]
      : viewportVideoIds.filter((other) => other !== videoId)
    dispatch({ type: VIDEO_SAVE_VIEWPORT_VIDEO, payload: inSight })
    const autoplay = autoplayScope[scope]
    if (autoplay) dispatch(saveCurrentPlayVideoId(inSight.find((id) => autoplay.includes(id)) ?? ''))
  }

function findAutoplayVideos(tree: ProtocolNode) {
  const videos = (tree.props?.children ?? []).flatMap(({ type, props }) =>
    type === 'video' && props?.video ? [props.video as { videoId: string; autoplay?: boolean }] : [],
  )
  return videos.flatMap(({ videoId, autoplay }) => (autoplay ? [videoId] : []))
}

/** Learns from a page's tree which of its videos play by themselves. Call it for each new tree. */
export const initVideoObserver =
  (scope: string, tree: ProtocolNode): Deferred =>
  (dispatch, getState) => {
    const autoplay = findAutoplayVideos(tree)
    const { videoObserver, currentObserverScope } = getState().video
    dispatch({
      type: VIDEO_SAVE_VIDEO_AUTOPLAY_SCOPE,
      payload: { [scope]: autoplay.length ? autoplay : undefined },
    })
    if (!autoplay.length || videoObserver[scope]) return
    const observer = observeVideos((videoId, isVisible) =>
      dispatch(saveVideoInSight(scope, videoId, isVisible)),
    )
    dispatch(saveVideoObserver(scope, observer))
    if (currentObserverScope === scope) observer.observe()
  }

/** The page comes to the front. */
export const saveCurrentObserverScope =
  (scope: string): Deferred =>
  (dispatch, getState) => {
    dispatch({ type: VIDEO_SAVE_VIDEO_OBSERVER_SCOPE, payload: scope })
    getState().video.videoObserver[scope]?.observe()
  }

/** The page leaves the front, and its videos stop. Those of the page that has come in its place go on. */
export const disconnectObserve =
  (scope: string): Deferred =>
  (dispatch, getState) => {
    const { videoObserver, currentObserverScope } = getState().video
    videoObserver[scope]?.disconnect()
    if (currentObserverScope !== scope) return
    dispatch({ type: VIDEO_SAVE_VIDEO_OBSERVER_SCOPE, payload: '' })
    dispatch({ type: VIDEO_SAVE_VIEWPORT_VIDEO, payload: [] })
    dispatch(saveCurrentPlayVideoId(''))
  }
