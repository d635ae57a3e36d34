import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'

import { App } from '@/app/App'
import { installLateFiles } from '@/platform/lateFiles'

installLateFiles()
AppRegistry.registerComponent('ovri', () => App)
registerRootComponent(App)
