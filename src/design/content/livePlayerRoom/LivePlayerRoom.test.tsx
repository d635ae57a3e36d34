import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { LivePlayerStatus } from '@/common/enums/live'
import { getLivePlayers, type LiveRoom } from '@/services/content/live'
import { store } from '@/store/store'

import LivePlayerRoom, { Controller, LivePlayerRoomMode } from './LivePlayerRoom'

jest.mock('@/services/content/live')

async function show(mode: LivePlayerRoomMode, roomInfo: LiveRoom[] | null) {
  jest.mocked(getLivePlayers, { shallow: true }).mockResolvedValue({ data: { roomInfo } } as never)
  render(
    <Provider store={store}>
      <LivePlayerRoom
        mode={mode}
        title={{ enabled: true, content: '本周直播' }}
        controller={[Controller.Product]}
      />
    </Provider>,
  )
  await act(async () => {})
}

test.each([LivePlayerRoomMode.ListView, LivePlayerRoomMode.GridView])(
  'a room without goods shows in mode %s',
  async (mode) => {
    const times = { startTime: 1, endTime: 2 }
    await show(mode, [{ roomid: 1, name: '夜逛', liveStatus: LivePlayerStatus.End, ...times, goods: null }])
    expect(screen.getByText('夜逛')).toBeTruthy()
  },
)

test('an answer without a list of rooms leaves the title standing', async () => {
  await show(LivePlayerRoomMode.ListView, null)
  expect(getLivePlayers).toHaveBeenCalled()
  expect(screen.getByText('本周直播')).toBeTruthy()
})
