import { act, waitFor } from '@testing-library/react-native'

import { InvitationStatus, InviterAassetRewardsType } from '@/common/enums/campaign'
import { getShareAppMessage } from '@/page-shell/sharing'
import { navigateBack } from '@/platform/navigation/router'
import * as invitation from '@/services/campaigns/invitation'
import { backEndAnswers } from '@/services/testing/backEnd'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import InviteReward from '.'

jest.mock('@/session/tracking/tracker', () => ({ setFields: jest.fn(), track: jest.fn() }))
jest.mock('@/services/campaigns/invitation')

const route = '/subpackages/invite-reward/pages/detail/index'
const answers = (call: (...values: never[]) => Promise<unknown>, data: object) =>
  jest.mocked(call).mockResolvedValue({ data })
const isPopupOpened = () => $Storage.get(StorageKey.PopupOpenedState)

beforeEach(async () => {
  dispatch({ type: SUBSITE_SAVE, payload: { id: 2, subsiteName: '滨江' } })
  dispatch({ type: MEMBER_SAVE, payload: { id: 5, userSession: 'session' } as never })
  // The malls that take part.
  backEndAnswers([{ id: 2 }])
  answers(invitation.getFontInVitationById, {
    status: InvitationStatus.Enabled,
    startTimeStamp: 0,
    endTimeStamp: Date.now() * 2,
    shareContent: '一起来',
    shareSmallPictureUrl: 'small.png',
  })
  answers(invitation.postFontInVitationShareCode, { shareCode: 'MINE' })
  answers(invitation.getInvitationMineRecord, {})
  answers(invitation.getInvitationMineReward, {
    assetRewards: [{ type: InviterAassetRewardsType.Point, value: 10 }],
  })
  await openPage(`${route}?id=7&shareCode=THEIRS`, InviteReward)
})

test("the share event carries the member's own code", async () => {
  await waitFor(() => expect(getShareAppMessage()?.path).toContain('MINE'))
  expect(getShareAppMessage()).toEqual({
    title: '一起来',
    imageUrl: 'small.png',
    path: expect.stringContaining(`${route}?id=7&shareCode=MINE&subsiteId=2`),
  })
})

test("leaving with the reward open lets other pages' popups open again", async () => {
  await waitFor(async () => expect(await isPopupOpened()).toBe(true))
  await act(() => navigateBack())
  expect(await isPopupOpened()).toBe(false)
})
