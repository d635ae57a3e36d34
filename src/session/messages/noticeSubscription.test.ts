import { AppTemplateEvent, NewSubscribeType } from '@/common/enums/message'
import { requestPermission } from '@/platform/device/permissions'
import { appRouter } from '@/platform/navigation/appRouter'
import { showToast } from '@/platform/overlays/toast'
import { backEndAnswers } from '@/services/testing/backEnd'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch } from '@/store/store'

import { tryAppSubscribeByType, trySubscribeByType } from './noticeSubscription'

jest.mock('@/platform/device/permissions', () => ({ requestPermission: jest.fn(async () => true) }))
jest.mock('@/platform/navigation/appRouter')
jest.mock('@/platform/overlays/toast')

const logIn = () => dispatch({ type: MEMBER_SAVE, payload: { id: 3, userSession: '' } })

test('a visitor is sent to log in, and nothing is subscribed', async () => {
  const calls = backEndAnswers({ id: 1 })
  expect(await tryAppSubscribeByType(AppTemplateEvent.CheckinNotice, { objValue: 42 })).toBe(false)
  expect(appRouter.navigateTo).toHaveBeenCalledTimes(1)
  expect(calls).toEqual([])
})

test('notifications are asked for once, after the first subscription, and nothing waits for the answer', async () => {
  logIn()
  const calls = backEndAnswers({ id: 1 })
  const sentBefore: number[] = []
  jest.mocked(requestPermission).mockImplementation(() => {
    sentBefore.push(calls.length)
    return new Promise(() => {})
  })
  const subscribe = () => tryAppSubscribeByType(AppTemplateEvent.GoodsSaleRegular, { objValue: 51 })
  expect(await subscribe()).toBe(true)
  expect(await subscribe()).toBe(true)
  expect(sentBefore).toEqual([1])
})

test('a notice names what it is about', async () => {
  logIn()
  const calls = backEndAnswers({ id: 1 })
  const done = jest.fn()
  expect(await tryAppSubscribeByType(AppTemplateEvent.CheckinNotice, { objValue: 42 }, done)).toBe(true)
  expect(await tryAppSubscribeByType(AppTemplateEvent.ActivityNotice, { objValue: 42 })).toBe(true)
  expect(await trySubscribeByType(NewSubscribeType.FeedBackNotice, { objValue: 7 })).toBe(true)
  expect(done).toHaveBeenCalledTimes(1)
  expect(calls.map(({ body }) => body)).toEqual([
    { event: 'CHECKIN_NOTICE', template_id: '', obj_type: 'ACTIVITY_CHECKIN', obj_value: 42 },
    { event: 'ACTIVITY_NOTICE', template_id: '', obj_type: 'ACTIVITY', obj_value: 'ACTIVITY' },
    { event: 'FEED_BACK_NOTICE', obj_type: 'FEED_BACK_NOTICE', obj_value: 7 },
  ])
})

test('an empty answer counts as a failure', async () => {
  logIn()
  backEndAnswers('')
  const done = jest.fn()
  expect(await tryAppSubscribeByType(AppTemplateEvent.GoodsSaleRegular, { objValue: 51 }, done)).toBe(false)
  expect(showToast).toHaveBeenCalledWith({ title: '服务器异常' })
  expect(done).not.toHaveBeenCalled()
})
