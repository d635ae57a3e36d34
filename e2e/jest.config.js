/** The journeys run on Node, and parts of them in the browser: neither wants code made for a phone's engine. */
const compiler = {
  configFile: false,
  presets: [['babel-preset-expo', { disableImportExportTransform: false }]],
  caller: { platform: 'web', isServer: true },
}

module.exports = {
  runner: '<rootDir>/support/RetryingRunner.js',
  testMatch: ['**/*.test.ts'],
  transform: { '\\.ts$': ['babel-jest', compiler] },
  // Where only two processors do all the checks, the longest journeys take over a minute.
  testTimeout: 120_000,
}
