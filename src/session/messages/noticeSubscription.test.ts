import { Linking } from 'react-native'

import { AppTemplateEvent, NewSubscribeType } from '@/common/enums/message'
import { appRouter } from '@/platform/navigation/appRouter'
import { showDialog } from '@/platform/overlays/dialog'
import { showToast } from '@/platform/overlays/toast'
import { backEndAnswers } from '@/services/testing/backEnd'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch } from '@/store/store'

import { tryAppSubscribeByType, trySubscribeByType } from './noticeSubscription'

jest.mock('expo-notifications', () => ({ getPermissionsAsync: async () => ({ status: mockStatus }) }))
jest.mock('@/platform/navigation/appRouter')
jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/overlays/toast')

let mockStatus = 'granted'

const logIn = () => dispatch({ type: MEMBER_SAVE, payload: { id: 3, userSession: '' } })

test('a visitor is sent to log in, and nothing is subscribed', async () => {
  const calls = backEndAnswers({ id: 1 })
  expect(await tryAppSubscribeByType(AppTemplateEvent.CheckinNotice, { objValue: 42 })).toBe(false)
  expect(appRouter.navigateTo).toHaveBeenCalledTimes(1)
  expect(calls).toEqual([])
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

test('who has refused notifications is offered the settings, and subscribed all the same', async () => {
  logIn()
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue()
  jest.mocked(showDialog).mockResolvedValue({ confirm: true, cancel: false })
  const calls = backEndAnswers({ id: 1 })
  const subscribe = () => tryAppSubscribeByType(AppTemplateEvent.GoodsSaleRegular, { objValue: 51 })
  expect(await subscribe()).toBe(true)
  expect(settings).not.toHaveBeenCalled()
  mockStatus = 'denied'
  expect(await subscribe()).toBe(true)
  expect(settings).toHaveBeenCalledTimes(1)
  expect(calls).toHaveLength(2)
})
