/** In characters. What weighs less is not worth a request of its own, and stays in each file that needs it. */
const WORTH_A_FILE = 10_000

const weigh = (modules) => modules.reduce((sum, { output }) => sum + output[0].data.code.length, 0)

/**
 * Takes what late web files would each carry a copy of out of them. Modules that the very same files need become one
 * shared file, so that no page loads what it doesn't use, and none loads what another page has brought already.
 * `patches/` calls this, and `src/platform/lateFiles.web.ts` loads a late file's shared files before it.
 */
function shareModules(lateFiles, createFile) {
  // An import() runs its module as soon as the browser has it. In a shared file it could be there before all it needs.
  const entries = new Set(lateFiles.flatMap((file) => [...file.entries]))
  const carriers = new Map()
  lateFiles.forEach((file, place) => {
    for (const module of file.deps) {
      if (!entries.has(module)) carriers.set(module, [...(carriers.get(module) ?? []), place])
    }
  })

  const groups = new Map()
  for (const [module, places] of carriers) {
    if (places.length < 2) continue
    const name = places.join()
    if (!groups.has(name)) groups.set(name, { places, modules: [] })
    groups.get(name).modules.push(module)
  }

  for (const { places, modules } of groups.values()) {
    if (weigh(modules) < WORTH_A_FILE) continue
    const shared = createFile('/shared.js', new Set(modules))
    for (const file of places.map((place) => lateFiles[place])) {
      for (const module of modules) file.deps.delete(module)
      file.sharedChunks.push(shared)
    }
  }
}

module.exports = { shareModules }
