const { CodeGenerator, withMainApplication } = require('expo/config-plugins')

const nightMode = 'androidx.appcompat.app.AppCompatDelegate'

/**
 * The app is light, also on a dark phone. Expo tells Android so only once the window stands, and by then the phone's
 * own buttons are white, over our white pages.
 */
module.exports = function withEarlyLight(config) {
  return withMainApplication(config, (android) => {
    android.modResults.contents = CodeGenerator.mergeContents({
      src: android.modResults.contents,
      newSrc: `    ${nightMode}.setDefaultNightMode(${nightMode}.MODE_NIGHT_NO)`,
      tag: 'early-light',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '    //',
    }).contents
    return android
  })
}
