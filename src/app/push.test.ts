import { sleep } from '@/common/pure/promises'
import { followNotification } from '@/links/oldLinks'
import { expectFirstPage, firstPageDrawn } from '@/platform/navigation/firstPage'
import { startPush } from '@/platform/partners/push'
import { appReady } from '@/session/appReady'
import { getMessageUnreads } from '@/session/messages/messages'

import { initPush } from './push'

jest.mock('@/platform/partners/push', () => ({ startPush: jest.fn() }))
jest.mock('@/session/messages/messages', () => ({ getMessageUnreads: jest.fn(() => ({ type: 'loaded' })) }))
jest.mock('@/links/oldLinks', () => ({ followNotification: jest.fn() }))

test('a notification refreshes what is unread; a tap on it opens its page, once the app is ready', async () => {
  void initPush()
  const notify = jest.mocked(startPush).mock.calls[0]![0]
  const extras = { targetType: 'good', targetUrl: '{"id":5}' }
  notify({ opened: true, extras })
  expect(followNotification).not.toHaveBeenCalled()
  appReady()
  await sleep()
  expect(followNotification).toHaveBeenCalledWith('good', '{"id":5}')

  notify({ opened: false, extras })
  expect(getMessageUnreads).toHaveBeenCalledTimes(2)
  expect(followNotification).toHaveBeenCalledTimes(1)

  // Android has closed the window, and the tap opens a new one.
  expectFirstPage()
  notify({ opened: true, extras })
  await sleep()
  expect(followNotification).toHaveBeenCalledTimes(1)
  firstPageDrawn()
  await sleep()
  expect(followNotification).toHaveBeenCalledTimes(2)
})
