import { eventCenter } from '@/platform/events'
import { getThemeStyle } from '@/services/mall/setting'
import { $Storage } from '@/store/storage'
import { dispatch, getState, store } from '@/store/store'

import { initTheme, restoreTheme } from './theme'

jest.mock('@/services/mall/setting')

const stored = { color: { primary: '#111' } }
const served = { color: { primary: '#222' } }

test.each([
  ['the same as before is saved once', stored, 1],
  ['a new one follows', served, 2],
  ['without an answer the last one stays', undefined, 1],
])('the theme of the last start comes first; %s', async (_, answer, saves) => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(getThemeStyle).mockImplementation(async () => answer ?? Promise.reject(new Error('away')))
  dispatch({ type: 'theme/save' })
  await $Storage.set('themeConfig', stored)
  const changes = new Set<unknown>()
  const stop = store.subscribe(() => changes.add(getState().theme.entity))
  const ready = jest.fn()
  eventCenter.once('theme/init', ready)

  await dispatch(restoreTheme())
  expect(getState().theme.entity).toEqual(stored)
  await dispatch(initTheme())
  stop()

  expect(changes.size).toBe(saves)
  expect(getState().theme.entity).toEqual(answer ?? stored)
  expect(await $Storage.get('themeConfig')).toEqual(answer ?? stored)
  expect(ready).toHaveBeenCalledTimes(1)
})
