import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { getWindow } from '@/platform/window'
import { store } from '@/store/store'

import { NoteSchedule } from './NoteSchedule'

const onSeek = jest.fn()
const show = (videoDuration: number) =>
  render(
    <Provider store={store}>
      <NoteSchedule videoDuration={videoDuration} currentTime={80} onSeek={onSeek} />
    </Provider>,
  )

function touch(event: string, fraction: number) {
  const x = 6 + fraction * (getWindow().width - 12)
  fireEvent(screen.getByRole('slider'), event, { nativeEvent: { pageX: x, locationX: x } })
}

test('a video of ten seconds has no bar', () => {
  show(10)
  expect(screen.queryByRole('slider')).toBeNull()
})

test('the bar follows a finger back before the playing position, and a release beyond its end seeks the end', () => {
  show(100)
  touch('responderGrant', 0.25)
  expect(screen.getByText('00:25/01:40')).toBeTruthy()
  expect(screen.getByRole('slider').props['aria-valuenow']).toBe(25)
  touch('responderRelease', 1.2)
  expect(onSeek.mock.calls).toEqual([[100]])
  expect(screen.queryByText('00:25/01:40')).toBeNull()
})
