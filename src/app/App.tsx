import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'

import { sleep } from '@/common/pure/promises'
import { loadComponents } from '@/design/engine/components'
import { checkUpdate } from '@/features/mall/update/checkUpdate'
import { hideLaunchScreen, keepLaunchScreen } from '@/platform/launchScreen'
import { AppNavigator, loadFirstPage } from '@/platform/navigation/AppNavigator'
import { OverlayHost } from '@/platform/overlays/overlay'
import { PhoneFrame } from '@/platform/PhoneFrame'
import { prepareStart, start } from '@/session/start'
import { store } from '@/store/store'

import { checkGuidePage } from './checkGuidePage'
import { checkPrivacyPermission } from './checkPrivacyPermission'
import { connectFloors } from './connectFloors'
import { followLaunchLink, followLinks, getStartPage } from './launchLink'
import { preloadOtherTab } from './preloader'
import { initPush } from './push'
import { initSplash } from './splash/initSplash'

keepLaunchScreen()
connectFloors()
followLinks()

/** A first page whose file takes longer shows its frame until it is there. */
const LONGEST_FILE_WAIT = 300

/** Gives the first page's address, once that page can be drawn in one go. */
async function prepare() {
  await prepareStart()
  const url = await getStartPage()
  const file = loadFirstPage(url)
  // What nearly every mall's home page has at its top and its foot.
  loadComponents(['storeHeader', 'standardTabBar'])
  await Promise.race([file, sleep(LONGEST_FILE_WAIT)])
  return url
}

async function onReady() {
  hideLaunchScreen()
  await start({
    consent: checkPrivacyPermission,
    guide: checkGuidePage,
    splash: initSplash,
    update: checkUpdate,
    push: initPush,
    launchLink: followLaunchLink,
  })
  // The first page still loads its pictures.
  setTimeout(preloadOtherTab, 5000)
}

export function App() {
  const [startPage, setStartPage] = useState<string>()
  useEffect(() => void prepare().then(setStartPage), [])
  return (
    <PhoneFrame>
      <Provider store={store}>
        {startPage && <AppNavigator url={startPage} onReady={onReady} />}
        <OverlayHost />
      </Provider>
    </PhoneFrame>
  )
}
