import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'

import { checkUpdate } from '@/features/mall/update/checkUpdate'
import { hideLaunchScreen, keepLaunchScreen } from '@/platform/launchScreen'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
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
