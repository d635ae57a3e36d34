const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A production build has the mall's address written into its files: one for another mall must not take them up.
if (process.env.NODE_ENV === 'production') config.cacheVersion = `mall ${process.env.EXPO_PUBLIC_MALL_URL}`

module.exports = config
