import { act } from '@testing-library/react-native'

import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { CHECKOUT_SAVE_PARAMS } from '@/store/slices/checkout'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState, useStore } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { expireMember, logoutMember, saveMember } from './member'

jest.mock('../messages/messages', () => ({ getMessageUnreads: () => () => {}, clearUnreads: () => () => {} }))

const form = '/subpackages/form/index'
const login = '/subpackages/login/index'
const remark = { remark: '请写一张贺卡' }

/** Whom each page has seen since the session ended, and whom when it showed. */
let told: string[] = []

function Page() {
  const name = usePageInstance().route.split('/')[1]
  const { entity } = useStore((state) => state.member)
  const { params } = useStore((state) => state.checkout)
  const seen = `${entity?.id ?? 'nobody'}${params ? ' with a remark' : ''}`
  told.push(`${name}: ${seen}`)
  usePageEvents({ show: () => told.push(`${name} shows: ${seen}`) })
  return null
}

const stored = () =>
  Promise.all([StorageKey.Member, StorageKey.GuideSearchHistory].map((key) => $Storage.get(key)))

const newlyTold = () => [...new Set(told.splice(0))]

beforeEach(async () => {
  await openHome(() => null, { [form.slice(1)]: Page, [login.slice(1)]: Page })
  await act(async () => dispatch(saveMember({ id: 7, userSession: 'first' })))
  await act(() => navigateTo({ url: form }))
  await act(async () => dispatch({ type: CHECKOUT_SAVE_PARAMS, payload: remark }))
  await $Storage.set(StorageKey.GuideSearchHistory, remark)
  newlyTold()
})

afterEach(() => act(async () => dispatch(logoutMember())))

async function loseSession() {
  await act(async () => dispatch(expireMember()))
  await act(() => navigateTo({ url: login }))
}

test('only the pages below the login still see the member, who goes on there', async () => {
  await loseSession()
  expect(newlyTold()).toEqual(['login: nobody', 'login shows: nobody'])
  expect(getState()).toMatchObject({ member: { entity: null }, checkout: {} })
  expect(await stored()).toEqual([undefined, undefined])

  await act(async () => dispatch(saveMember({ id: 7, userSession: 'second' })))
  await act(() => navigateBack())
  expect(newlyTold().filter((line) => line.startsWith('form'))).toEqual([
    'form: 7 with a remark',
    'form shows: 7 with a remark',
  ])
  expect(getState()).toMatchObject({
    member: { entity: { userSession: 'second' } },
    checkout: { params: remark },
    endedSession: { entity: null },
  })
  expect(await stored()).toEqual([{ id: 7, userSession: 'second' }, remark])
})

test('who comes back without a login is a visitor there, and nothing is kept for a later login', async () => {
  await loseSession()
  newlyTold()
  await act(() => navigateBack())
  expect(newlyTold()).toEqual(['form: nobody', 'form shows: nobody'])
  await act(async () => dispatch(saveMember({ id: 7, userSession: 'second' })))
  expect(getState().checkout.params).toBeUndefined()
})

test('another member finds nothing of it', async () => {
  await loseSession()
  await act(async () => dispatch(saveMember({ id: 8, userSession: 'other' })))
  await act(() => navigateBack())
  expect(JSON.stringify([getState(), await stored()])).not.toContain(remark.remark)
  expect(newlyTold().filter((line) => /form shows|remark/.test(line))).toEqual([])
})

test('the pages of a frozen account see at once that nobody is logged in', async () => {
  await act(async () => dispatch(expireMember(true)))
  expect(newlyTold()).toEqual(['form: nobody'])
})
