const { sep } = require('node:path')

const { unstable_transformerPath } = require('expo/metro-config')

const worker = require(unstable_transformerPath)

/**
 * Expo hands out every export through a function of its own, for imports that run in a circle and exports that change
 * later. Lint refuses both in our code, which is a sixth lighter without those functions. The packages keep them.
 */
function transform(config, root, filename, data, options) {
  const customTransformOptions = { ...options.customTransformOptions, liveBindings: 'false' }
  const isOwn = filename.startsWith(`src${sep}`)
  return worker.transform(
    config,
    root,
    filename,
    data,
    isOwn ? { ...options, customTransformOptions } : options,
  )
}

module.exports = { ...worker, transform }
