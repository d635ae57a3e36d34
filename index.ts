import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'

import { App } from '@/app/launch/App'

AppRegistry.registerComponent('ovri', () => App)
registerRootComponent(App)
