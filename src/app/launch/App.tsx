import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/AppNavigator'
import { OverlayHost } from '@/platform/overlay'
import { installAppConfig } from '@/platform/pageTable'
import { PhoneFrame } from '@/platform/PhoneFrame'

import { store } from '../store/store'
import { appConfig } from './pages'

installAppConfig(appConfig)

export function App() {
  return (
    <PhoneFrame>
      <Provider store={store}>
        <AppNavigator />
        <OverlayHost />
      </Provider>
    </PhoneFrame>
  )
}
