import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'

import { prepareStart, start } from '@/app/session/start'
import { store } from '@/app/store/store'
import { checkUpdate } from '@/page-shell/popups/checkUpdate'
import { AppNavigator } from '@/platform/AppNavigator'
import { hideLaunchScreen, keepLaunchScreen } from '@/platform/launchScreen'
import { OverlayHost } from '@/platform/overlay'
import { PhoneFrame } from '@/platform/PhoneFrame'

import { checkGuidePage } from './checkGuidePage'
import { checkPrivacyPermission } from './checkPrivacyPermission'
import { connectRooms } from './connectRooms'
import { followLaunchLink, followLinks, getStartPage } from './launchLink'
import { preloadOtherTab } from './preloader'
import { initPush } from './push'
import { initSplash } from './splash/initSplash'

keepLaunchScreen()
connectRooms()
followLinks()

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
  useEffect(() => void prepareStart().then(getStartPage).then(setStartPage), [])
  return (
    <PhoneFrame>
      <Provider store={store}>
        {startPage && <AppNavigator url={startPage} onReady={onReady} />}
        <OverlayHost />
      </Provider>
    </PhoneFrame>
  )
}
