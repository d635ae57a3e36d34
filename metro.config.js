const { resolve } = require('node:path')

const { getDefaultConfig } = require('expo/metro-config')

const { shareModules } = require('./scripts/shareModules')
const { splitStart } = require('./scripts/splitStart')

const config = getDefaultConfig(__dirname)

// A production build has these settings written into its files: one with other settings must not take them up.
const { NODE_ENV, EXPO_PUBLIC_MALL_URL, EXPO_PUBLIC_PHONE_PLATFORM, TENANT_FILE } = process.env
if (NODE_ENV === 'production')
  config.cacheVersion = `mall ${EXPO_PUBLIC_MALL_URL} ${EXPO_PUBLIC_PHONE_PLATFORM}`

// Pages and decorated components load when they are first needed, as parts of their own. In web builds, Expo would
// put everything that two parts share into the start; with patches/, it loads with the first part that needs it. In
// development, each part would bring all its packages once more: here it brings only what the start has not.
const start = new Map()
const { customSerializer } = config.serializer

config.serializer.customSerializer = (entryPoint, preModules, graph, options) => {
  const { platform } = graph.transformOptions
  if (!options.modulesOnly) start.set(platform, graph.dependencies)
  const fresh = [...graph.dependencies].filter(([path]) => !start.get(platform)?.has(path))
  const part = options.dev && options.modulesOnly ? { ...graph, dependencies: new Map(fresh) } : graph
  const cuts = platform === 'web' && !options.dev ? { shareModules, splitStart } : {}
  return customSerializer(entryPoint, preModules, part, { ...options, ...cuts })
}

// The parser comes in two builds. The app imports it and the rich text's package requires it: both get the same one.
config.resolver.resolveRequest = (context, name, platform) => {
  // `Animated` has two lists, which nobody uses. In web builds, they would bring 50 kB along into the start.
  if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' }
  // Checks open the app with the sample mall's settings.
  const isTenant = TENANT_FILE && name.endsWith('/tenant.json')
  return context.resolveRequest(
    name === 'htmlparser2' ? { ...context, isESMImport: false } : context,
    isTenant ? resolve(TENANT_FILE) : name,
    platform,
  )
}

module.exports = config
