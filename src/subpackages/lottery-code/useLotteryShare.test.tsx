import { act } from '@testing-library/react-native'

import { getShareAppMessage } from '@/page-shell/sharing'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { backEndAnswers } from '@/services/testing/backEnd'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import { type Earning, route } from './sharing'
import { useLotteryShare } from './useLotteryShare'

jest.mock('@/session/tracking/tracker', () => ({ setFields: jest.fn(), track: jest.fn() }))

const activity = { shareContent: '试试手气', shareAssistContent: '帮帮我' }
const onShared = jest.fn(async () => {})
let earning: Earning

const Page = withBasicPage()(function Lottery() {
  useLotteryShare({ link: { id: '7', name: 'A&B' }, activity, earning, onShared })
  return null
})

async function open(next: Earning) {
  earning = next
  onShared.mockClear()
  dispatch({ type: SUBSITE_SAVE, payload: { id: 2, subsiteName: '滨江' } })
  dispatch({ type: MEMBER_SAVE, payload: { id: 5, nickName: 'Lin', pic: 'http://a/b?c' } as never })
  await openPage(route, Page)
  return backEndAnswers({})
}

test("a button's share is recorded at once, and its code is looked for at the return", async () => {
  const calls = await open('share')
  expect(getShareAppMessage({ from: 'menu' })?.title).not.toBe('试试手气')
  expect(getShareAppMessage({ from: 'button' })?.title).toBe('试试手气')
  await act(() => navigateTo({ url: route }))
  expect(calls).toMatchObject([{ body: { object_id: '7', type: 'LOTTERY_CODE' } }])
  await act(() => navigateBack())
  expect(onShared).toHaveBeenCalledTimes(1)
})

test('a call for help names the member, each value encoded once, and is not recorded', async () => {
  const calls = await open('help')
  const message = getShareAppMessage({ from: 'button' })
  await act(async () => {})
  expect(message?.title).toBe('帮帮我')
  expect(message?.path).toContain(
    `${route}?id=7&name=A%26B&memberId=5&avatar=http%3A%2F%2Fa%2Fb%3Fc&nickname=Lin&shareType=help`,
  )
  expect(calls).toEqual([])
})
