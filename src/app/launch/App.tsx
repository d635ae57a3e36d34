import { StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/AppNavigator'
import { OverlayHost } from '@/platform/overlay'
import { installAppConfig } from '@/platform/pageTable'
import { useWindow } from '@/platform/window'

import { store } from '../store/store'
import { appConfig } from './pages'

installAppConfig(appConfig)

export function App() {
  const { width } = useWindow()
  return (
    <GestureHandlerRootView style={styles.window}>
      <SafeAreaProvider style={styles.window}>
        <View style={[styles.phone, { width }]}>
          <Provider store={store}>
            <AppNavigator />
            <OverlayHost />
          </Provider>
        </View>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#e9e9ee' },
  phone: { flex: 1, alignSelf: 'center', overflow: 'hidden', backgroundColor: '#fff' },
})
