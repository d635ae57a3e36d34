const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The mall's address is written into the compiled files: builds for another one must not take them up again.
config.cacheVersion = process.env.EXPO_PUBLIC_MALL_URL ?? ''

module.exports = config
