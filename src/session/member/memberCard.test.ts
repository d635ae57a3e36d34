import { pendingPromise } from '@/common/pure/promises'
import { getMembershipCardsBySubSiteId } from '@/services/member/memberCardLevel'
import { type Member, MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, getState } from '@/store/store'

import { checkMemberCardExist, clearMemberCard, initMemberCard } from './memberCard'

jest.mock('@/services/member/memberCardLevel')
const ask = jest.mocked(getMembershipCardsBySubSiteId)
const cards = (...numbers: string[]) => ({ data: numbers.map((cardNo) => ({ cardNo })) }) as never

const login = (id: number) => dispatch({ type: MEMBER_SAVE, payload: { id } as Member })
const cardNo = () => getState().memberCard.entity?.cardNo

beforeEach(() => {
  ask.mockReset()
  dispatch({ type: SUBSITE_SAVE, payload: { id: 5, subsiteName: '澜枫广场' } })
  login(1)
  dispatch(clearMemberCard())
})

test('the card is asked for once, whoever wants it, and not again while it is there', async () => {
  ask.mockResolvedValue(cards('8600', '8601'))
  await Promise.all([dispatch(initMemberCard()), checkMemberCardExist(), checkMemberCardExist()])
  expect(cardNo()).toBe('8600')
  await checkMemberCardExist()
  expect(ask.mock.calls).toEqual([[{ subsiteId: 5 }]])
})

test('the next member does not wait for the card of the one before', async () => {
  const [late, arrive] = pendingPromise()
  ask.mockReturnValueOnce(late as never).mockResolvedValueOnce(cards('8602'))
  const first = checkMemberCardExist()
  login(2)
  await checkMemberCardExist()
  arrive(cards('8600') as never)
  await first
  expect(cardNo()).toBe('8602')
})

test('a failure is told, and the next check tries again', async () => {
  ask.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(cards('8600'))
  await expect(checkMemberCardExist()).rejects.toThrow('offline')
  await checkMemberCardExist()
  expect(cardNo()).toBe('8600')
})
