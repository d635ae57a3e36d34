import { Linking, Platform } from 'react-native'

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
