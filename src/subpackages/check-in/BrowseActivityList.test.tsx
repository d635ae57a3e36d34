import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { getBrowsActivitiesByIds } from '@/services/campaigns/browseActivity'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { store } from '@/store/store'

import { BrowseActivityList } from './BrowseActivityList'

jest.mock('@/services/campaigns/browseActivity')
jest.mock('@/session/login/loginPage')
jest.mock('@/platform/navigation/PageHost', () => ({
  ...jest.requireActual('@/platform/navigation/PageHost'),
  usePageEvents: jest.fn(),
}))

const task = (id: number, title: string) => ({ id, title, icon: '', desc: '' })
const activity = (id: number, todayRewardCount: number, dailyRewardLimit: number, points?: number) => ({
  id,
  todayRewardCount,
  dailyRewardLimit,
  todayTotalRewardPoint: points,
})

async function open(
  activities: unknown[],
  taskList = [task(1, '逛店铺'), task(2, '看新品'), task(3, '读笔记')],
) {
  jest.mocked(getBrowsActivitiesByIds).mockResolvedValue({ data: activities } as never)
  const config = { showTaskList: true, taskListName: '赚积分', taskList }
  render(
    <Provider store={store}>
      <BrowseActivityList
        config={config}
        extraTodayPoints={5}
        customTasks={[{ ...task(0, '每日签到'), buttonText: '去完成', buttonDisabled: false }]}
      />
    </Provider>,
  )
  await act(async () => {})
}

test('tasks come in the order of the server, and those of today that are done wait for tomorrow', async () => {
  await open([activity(2, 3, 3, 10), activity(1, 2, 3), activity(3, 0, 0), activity(9, 0, 1)])
  expect(getBrowsActivitiesByIds).toHaveBeenCalledWith('1,2,3')
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual([
    '每日签到 去完成',
    '看新品 明日再来',
    '逛店铺 去完成',
    '读笔记 明日再来',
  ])
  expect(screen.getAllByText(/（\d\/\d）/).map(({ props }) => props.children)).toEqual(['（3/3）', '（2/3）'])
  expect(screen.getByText('今日已获得 15 积分')).toBeTruthy()

  fireEvent.press(screen.getByLabelText('逛店铺 去完成'))
  expect(checkLoginByTenant).toHaveBeenCalledTimes(1)
})

test('without browse activities there is no list, not even with the task of the page', async () => {
  await open([])
  expect(screen.toJSON()).toBeNull()
})
