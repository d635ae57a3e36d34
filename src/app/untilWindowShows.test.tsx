import { act } from '@testing-library/react-native'
import { reloadAsync } from 'expo-updates'
import { Linking } from 'react-native'

import { pendingPromise, sleep } from '@/common/pure/promises'
import { installLinkHandlers } from '@/links/install'
import { outsideApp } from '@/platform/appState'
import { syncHotUpdate } from '@/platform/partners/hotUpdate'
import { startPush } from '@/platform/partners/push'
import { getFrontGoodsBasicInfos } from '@/services/goods/shelfGoods'
import { appReady } from '@/session/appReady'
import { openHome } from '@/store/testing/openPage'

import { followLinks } from './followLinks'
import { initPush } from './push'

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => ({ isNew: true, manifest: {} }),
  reloadAsync: jest.fn(async () => undefined),
}))
jest.mock('@/platform/partners/push', () => ({ startPush: jest.fn() }))
jest.mock('@/services/goods/shelfGoods')
jest.mock('@/session/messages/messages', () => ({ getMessageUnreads: () => ({ type: 'loaded' }) }))

test('no new version takes the place of what the member has come back for', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue(null)
  jest.mocked(getFrontGoodsBasicInfos).mockReturnValue(pendingPromise<never>()[0])
  const listen = jest.spyOn(Linking, 'addEventListener')
  installLinkHandlers({ showMemberCode: () => {} })
  appReady()
  followLinks()
  await initPush()
  await openHome(() => null)
  await syncHotUpdate()

  const clock = jest.spyOn(Date, 'now')
  async function comeBack(tap = () => {}) {
    const later = Date.now() + 3_600_000
    await act(async () => {
      await outsideApp(async () => {
        clock.mockReturnValue(later)
        tap()
      })
      await sleep()
    })
    return jest.mocked(reloadAsync).mock.calls.length
  }
  const [notify] = jest.mocked(startPush).mock.calls[0]!
  const extras = { targetType: 'product', targetUrl: '{"id":5,"goodsId":6}' }
  expect(await comeBack(() => notify({ opened: true, extras }))).toBe(0)
  expect(getFrontGoodsBasicInfos).toHaveBeenCalled()
  expect(await comeBack(() => listen.mock.calls[0]![1]({ url: 'ovri://pages/home/index?scene=5' }))).toBe(0)
  expect(await comeBack()).toBe(1)
})
