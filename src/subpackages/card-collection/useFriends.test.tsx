import { act } from '@testing-library/react-native'

import { getShareAppMessage } from '@/page-shell/sharing'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { backEndAnswers } from '@/services/testing/backEnd'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import { useFriends } from './useFriends'

jest.mock('@/session/tracking/tracker', () => ({ setFields: jest.fn(), track: jest.fn() }))

const route = '/subpackages/card-collection/index'

function Cards() {
  useFriends('poster.png', async () => {}, jest.fn())
  return null
}

test("the share event gives the control's card, under the member's own code and not that of the link", async () => {
  dispatch({ type: SUBSITE_SAVE, payload: { id: 2, subsiteName: '滨江' } })
  dispatch({ type: MEMBER_SAVE, payload: { id: 5, nickName: 'Lin' } as never })
  backEndAnswers({ shareCode: 'MINE' })
  await openPage(`${route}?id=7&shareCode=THEIRS&memberId=9`, withBasicPage()(Cards))
  await act(async () => {})

  const dataset = { title: '送你', type: 'GIVE_CARD', cardId: 3, cardImage: 'a/b.png' }
  expect(getShareAppMessage({ from: 'button', target: { dataset } })).toEqual({
    title: '送你',
    imageUrl: 'poster.png',
    path: expect.stringContaining(
      `${route}?id=7&subsiteId=2&shareCode=MINE&memberId=5&avatar=&nickname=Lin&type=GIVE_CARD&cardId=3&cardImage=a%2Fb.png`,
    ),
  })
})
