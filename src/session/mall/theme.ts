import { eventCenter } from '@/platform/events'
import { captureException } from '@/services/errorReporter'
import { getThemeStyle } from '@/services/mall/setting'
import { Events } from '@/store/events'
import { type Theme, THEME_SAVE } from '@/store/slices/theme'
import { $Storage } from '@/store/storage'
import type { Deferred } from '@/store/store'

const THEME_KEY = 'themeConfig'

export const saveTheme =
  (theme: Theme): Deferred =>
  (dispatch) => {
    $Storage.set(THEME_KEY, theme).catch(captureException)
    dispatch({ type: THEME_SAVE, payload: theme })
  }

/** The theme of the last start, so that the first page is drawn in it. */
export const restoreTheme = (): Deferred<Promise<void>> => async (dispatch) => {
  const stored = await $Storage.get<Theme | undefined>(THEME_KEY)
  if (stored) dispatch(saveTheme(stored))
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** Brings the operator's theme up to date. Without an answer, that of the last start stays. */
export const initTheme = (): Deferred<Promise<void>> => async (dispatch, getState) => {
  if (!getState().theme.entity) await dispatch(restoreTheme())
  try {
    const theme = await getThemeStyle()
    if (!isSame(theme, getState().theme.entity)) dispatch(saveTheme(theme))
  } catch (error) {
    captureException(error)
  }
  eventCenter.trigger(Events.ThemeInit)
}
