import { followNotification } from '@/links/oldLinks'
import { startPush } from '@/platform/partners/push'
import { appReady } from '@/session/appReady'
import { getMessageUnreads } from '@/session/messages/messages'

import { initPush } from './push'

jest.mock('@/platform/partners/push', () => ({ startPush: jest.fn() }))
jest.mock('@/session/messages/messages', () => ({ getMessageUnreads: jest.fn(() => ({ type: 'loaded' })) }))
jest.mock('@/links/oldLinks', () => ({ followNotification: jest.fn() }))

test('a notification refreshes what is unread; a tap on it opens its page, once the app is ready', () => {
  void initPush()
  const notify = jest.mocked(startPush).mock.calls[0]![0]
  const extras = { targetType: 'good', targetUrl: '{"id":5}' }
  notify({ opened: true, extras })
  expect(followNotification).not.toHaveBeenCalled()
  appReady()
  expect(followNotification).toHaveBeenCalledWith('good', '{"id":5}')

  notify({ opened: false, extras })
  expect(getMessageUnreads).toHaveBeenCalledTimes(2)
  expect(followNotification).toHaveBeenCalledTimes(1)
})
