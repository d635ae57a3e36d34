import { Linking, Platform } from 'react-native'

import { splitUrl } from './url'

type Values = Record<string, string>

export interface LaunchOptions {
  query?: Values
  /** What the app that opened ours has handed over. */
  referrerInfo?: { extraData?: Values }
}

/** Another app hands its data over in the link, as a JSON text named `extraData`. */
export function readLaunchOptions(link: string): LaunchOptions {
  const { extraData, ...query } = splitUrl(link).params
  if (!extraData) return { query }
  try {
    const data: unknown = JSON.parse(decodeURIComponent(extraData))
    return { query, referrerInfo: { extraData: typeof data === 'object' ? { ...data } : undefined } }
  } catch {
    return { query }
  }
}

/** "ovri://pages/home/index?id=1" names the page "/pages/home/index?id=1". */
const toPage = (link: string | null) => link?.replace(/^[a-z][\w+.-]*:\/+/i, '/')

/** The page that the app was started to open, if any. The web build opens the page of its address by itself. */
export const getLaunchLink = async () =>
  Platform.OS === 'web' ? undefined : toPage(await Linking.getInitialURL())

/** Tells of pages that other apps ask for while ours runs. */
export function onLink(listener: (page: string) => void) {
  if (Platform.OS === 'web') return () => undefined
  const subscription = Linking.addEventListener('url', ({ url }) => listener(toPage(url) ?? '/'))
  return () => subscription.remove()
}
