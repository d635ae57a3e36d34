const { withMainActivity } = require('expo/config-plugins')

const { addCode } = require('./androidFiles')

/** What once started the app: Android gives it to the window again when it restores it, long after it was followed. */
const dropOldIntent = `    val isOld = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isOld) intent = android.content.Intent()`

/** What is tapped before React knows the window: React would not hear of it, but asks later what has started the app. */
const keepEarlyIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    if (reactHost.currentReactContext?.currentActivity === this) return super.onNewIntent(intent)
    setIntent(intent)
    expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onCreate(this, null)
  }`

/** Each link and each notification that the member taps is followed, and only once, also after Android has ended the app. */
module.exports = function withFreshIntent(config) {
  return withMainActivity(config, (android) => {
    addCode(android, 'early-intent', keepEarlyIntent, /^class MainActivity/)
    return addCode(android, 'old-intent', dropOldIntent, /super\.onCreate\(/, 0)
  })
}
