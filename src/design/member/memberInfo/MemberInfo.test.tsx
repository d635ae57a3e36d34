import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { pendingPromise, sleep } from '@/common/pure/promises'
import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import {
  getMembershipCardLevelUpgradeInfo,
  getMembershipCardsBySubSiteId,
} from '@/services/member/memberCardLevel'
import { MEMBER_SAVE } from '@/store/slices/member'
import { MEMBER_CARD_SAVE } from '@/store/slices/memberCard'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import MemberInfo from './MemberInfo'
import { type Card, MemberInfoCardMode, MemberInfoCardTemplate } from './settings'

jest.mock('@/services/member/memberCardLevel')

const cards = jest.mocked(getMembershipCardsBySubSiteId)
const settle = () => act(() => sleep(20))

async function draw(card: Card) {
  render(
    <Provider store={store}>
      <PageContext value={{ key: 'page' } as PageInstance}>
        <MemberInfo nickname={{ enabled: true }} card={{ enabled: true, ...card }} />
      </PageContext>
    </Provider>,
  )
  await settle()
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation()
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '一号店' } })
  dispatch({ type: MEMBER_SAVE, payload: { id: 7, userSession: '' } })
  dispatch({ type: MEMBER_CARD_SAVE, payload: undefined })
})

test('a card is offered only once the server has said that the member has none', async () => {
  const [answer, , fail] = pendingPromise<never>()
  cards.mockReturnValue(answer)
  await draw({ mode: MemberInfoCardMode.Fixed })
  expect(screen.queryByText('立即开卡')).toBeNull()

  fail(new Error('offline'))
  await settle()
  expect(screen.queryByText('立即开卡')).toBeNull()

  cards.mockResolvedValue({ data: [] } as never)
  fireEvent.press(screen.getByText('加载失败，点击重试'))
  expect(await screen.findByText('立即开卡')).toBeTruthy()
})

test('levels without names leave the header and the way to the next one standing', async () => {
  cards.mockResolvedValue({ data: [{ cardLevelName: null }] } as never)
  const nextLevelInfo = { levelName: null, experienceValueThreshold: 100, upgradeNeedExperienceValue: 40 }
  jest
    .mocked(getMembershipCardLevelUpgradeInfo)
    .mockResolvedValue({ currentLevelIsMaxLevel: false, nextLevelInfo })
  await draw({
    mode: MemberInfoCardMode.Card,
    template: MemberInfoCardTemplate.Three,
    progress: { enabled: true },
  })
  expect(screen.getByText(/再获取40/)).toBeTruthy()
})
