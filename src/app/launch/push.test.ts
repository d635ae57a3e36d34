import { appReady } from '@/app/session/appReady'
import { getMessageUnreads } from '@/app/session/messages'
import { pushAndSiteMailSceneTypeNavigateTo } from '@/common/link/oldLinks'
import { startPush } from '@/platform/push'

import { initPush } from './push'

jest.mock('@/platform/push', () => ({ startPush: jest.fn() }))
jest.mock('@/app/session/messages', () => ({ getMessageUnreads: jest.fn(() => ({ type: 'loaded' })) }))
jest.mock('@/common/link/oldLinks', () => ({ pushAndSiteMailSceneTypeNavigateTo: jest.fn() }))

test('a notification refreshes what is unread; a tap on it opens its page, once the app is ready', () => {
  void initPush()
  const notify = jest.mocked(startPush).mock.calls[0]![0]
  const extras = { targetType: 'good', targetUrl: '{"id":5}' }
  notify({ opened: true, extras })
  expect(pushAndSiteMailSceneTypeNavigateTo).not.toHaveBeenCalled()
  appReady()
  expect(pushAndSiteMailSceneTypeNavigateTo).toHaveBeenCalledWith('good', '{"id":5}')

  notify({ opened: false, extras })
  expect(getMessageUnreads).toHaveBeenCalledTimes(2)
  expect(pushAndSiteMailSceneTypeNavigateTo).toHaveBeenCalledTimes(1)
})
