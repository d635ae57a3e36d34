const { AndroidConfig, CodeGenerator } = require('expo/config-plugins')

/** Adds code to a Kotlin or Gradle file of Expo's, some lines below the first one that fits `anchor`. */
function addCode(android, tag, newSrc, anchor, offset = 1) {
  const place = { src: android.modResults.contents, anchor, offset, comment: '    //' }
  android.modResults.contents = CodeGenerator.mergeContents({ tag, newSrc, ...place }).contents
  return android
}

/** Turns off what Android, from this version on, does to the look of the app. */
function turnOff(android, name, targetApi) {
  const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles
  const style = { add: true, parent: getAppThemeGroup(), name, value: 'false', targetApi }
  android.modResults = assignStylesValue(android.modResults, style)
  return android
}

module.exports = { addCode, turnOff }
