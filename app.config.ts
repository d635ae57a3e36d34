import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'Zuv',
  slug: 'mall-app',
  scheme: 'ovri',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'com.zuv.mall', supportsTablet: false },
  android: { package: 'com.zuv.mall' },
  web: { bundler: 'metro', output: 'single' },
}

export default config
