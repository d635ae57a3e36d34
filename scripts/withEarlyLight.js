const { CodeGenerator, withMainApplication } = require('expo/config-plugins')

const nightMode = 'androidx.appcompat.app.AppCompatDelegate'

/**
 * The app has a light look, also on a phone in dark mode. Expo tells Android so only after the window is there. By then
 * Android has made its own buttons white, and they cannot be seen on our white pages.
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
