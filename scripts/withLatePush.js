const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** Android's push service would register the phone at the first start, before the member has consented. */
module.exports = function withLatePush(config) {
  return withAndroidManifest(config, (android) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest
    const application = getMainApplicationOrThrow(android.modResults)
    for (const name of ['firebase_messaging_auto_init_enabled', 'firebase_analytics_collection_enabled'])
      addMetaDataItemToMainApplication(application, name, 'false')
    return android
  })
}
