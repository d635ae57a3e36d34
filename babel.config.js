module.exports = (api) => {
  // Many a browser in China is too old for `??=`, and would show a blank page.
  const plugins = ['@babel/plugin-transform-logical-assignment-operators']
  // Jest knows no import() of its own.
  if (api.env('test')) plugins.push('@babel/plugin-transform-dynamic-import')
  return { presets: ['babel-preset-expo'], plugins }
}
