const { withAppBuildGradle } = require('expo/config-plugins')

const { addCode } = require('./androidFiles')

const player = `    runtimeOnly("androidx.media3:media3-exoplayer:1.9.3")`

/**
 * The player that Expo 57 and 58 bring for Android fetches some tunes without end when they go round: 70 MB a minute,
 * also while they are paused. From 1.9.2 on, it does not. Gradle takes the newest version that anybody asks for.
 */
module.exports = function withThriftyPlayer(config) {
  return withAppBuildGradle(config, (android) =>
    addCode(android, 'thrifty-player', player, /^dependencies \{/),
  )
}
