import { waitFor } from '@testing-library/react-native'

import { getShareAppMessage } from '@/page-shell/sharing'
import { withBasicPage } from '@/page-shell/withBasicPage'
import type { ScratchCardActivity } from '@/services/games/drawGame'
import { backEndAnswers } from '@/services/testing/backEnd'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import { useScratchShare } from './useScratchShare'

jest.mock('@/session/tracking/tracker', () => ({ setFields: jest.fn(), track: jest.fn() }))

const activity = {
  shareContent: '来刮奖',
  sharePicture: { url: 'own.png' },
  shareConfig: { status: true, shareContent: '好运分你一半', sharePicture: null },
} as ScratchCardActivity

test('the share event leads to this card in this mall, is recorded at once, and reloads the chances', async () => {
  const reloadChances = jest.fn(async () => {})
  function Card() {
    useScratchShare(activity, reloadChances)
    return null
  }
  dispatch({ type: SUBSITE_SAVE, payload: { id: 2, subsiteName: '二店' } })
  await openPage('/subpackages/card/index?id=7', withBasicPage()(Card))

  const calls = backEndAnswers({})
  expect(getShareAppMessage()).toEqual({
    title: '好运分你一半',
    imageUrl: 'own.png',
    path: expect.stringContaining('subpackages/card/index?id=7&subsiteId=2'),
  })
  await waitFor(() => expect(reloadChances).toHaveBeenCalledTimes(1))
  expect(calls).toMatchObject([{ body: { object_id: '7', type: 'SCRATCH_CARD' } }])
})
