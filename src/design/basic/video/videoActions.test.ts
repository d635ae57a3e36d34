import { measureElement } from '@/platform/measure'
import { dispatch, getState } from '@/store/store'

import {
  disconnectObserve,
  initVideoObserver,
  saveCurrentObserverScope,
  saveCurrentPlayVideoId,
} from './videoActions'

jest.mock('@/platform/measure')

const inSight = new Set<string>()
const playing = () => getState().video.currentPlayVideoId

/** Scrolls until exactly these videos are on the screen. */
async function scrollTo(...videoIds: string[]) {
  inSight.clear()
  for (const videoId of videoIds) inSight.add(videoId)
  await jest.advanceTimersByTimeAsync(1000)
}

const video = (videoId: string, autoplay: boolean) => ({
  type: 'video',
  key: videoId,
  props: { video: { videoId, autoplay } },
})

/** Comes to the front with its videos: those that play by themselves, and others. */
async function openPage(scope: string, autoplay: string[], others: string[] = []) {
  const children = [...autoplay.map((id) => video(id, true)), ...others.map((id) => video(id, false))]
  dispatch(saveCurrentObserverScope(scope))
  dispatch(initVideoObserver(scope, { type: 'root', key: scope, props: { children } }))
  for (const id of [...autoplay, ...others])
    getState().video.videoObserver[scope]?.watch(id, { current: id as never })
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(measureElement).mockImplementation(async ({ current }) => ({
    x: 0,
    y: inSight.has(String(current)) ? 100 : 5000,
    width: 375,
    height: 200,
  }))
})
afterEach(() => {
  dispatch(disconnectObserve(getState().video.currentObserverScope))
  jest.useRealTimers()
})

test('of the videos that play by themselves, the one that has been in sight longest plays', async () => {
  await openPage('home', ['a', 'b'], ['other'])
  await scrollTo('other')
  expect(playing()).toBe('')
  await scrollTo('other', 'b')
  await scrollTo('other', 'b', 'a')
  expect(playing()).toBe('b')
  await scrollTo('a')
  expect(playing()).toBe('a')
  await scrollTo()
  expect(playing()).toBe('')
})

test('a page that closes stops no video of the page that the member is back on', async () => {
  await openPage('below', ['a'])
  await scrollTo('a')
  dispatch(disconnectObserve('below'))
  expect(playing()).toBe('')

  await openPage('above', ['b'])
  await scrollTo('a', 'b')
  expect(playing()).toBe('b')

  dispatch(disconnectObserve('above'))
  dispatch(saveCurrentObserverScope('below'))
  await scrollTo('a', 'b')
  dispatch(disconnectObserve('above'))
  expect(playing()).toBe('a')
  await scrollTo()
  expect(playing()).toBe('')
})

test('a design that arrives after the member has left starts nothing', async () => {
  dispatch(saveCurrentObserverScope('late'))
  dispatch(disconnectObserve('late'))
  dispatch(initVideoObserver('late', { type: 'root', key: 'late', props: { children: [video('a', true)] } }))
  getState().video.videoObserver.late?.watch('a', { current: 'a' as never })
  await scrollTo('a')
  expect(playing()).toBe('')
})

test('where none plays by itself, what the member has started goes on while the page scrolls', async () => {
  await openPage('topic', [], ['other'])
  dispatch(saveCurrentPlayVideoId('other'))
  await scrollTo('other')
  await scrollTo()
  expect(playing()).toBe('other')
})
