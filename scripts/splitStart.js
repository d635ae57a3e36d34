const { join, sep } = require('node:path')

const source = join(__dirname, '..', 'src') + sep

/** They hold hundreds of functions that load a page, and the start calls one of them. */
const pageTables = join(source, 'app', 'pages') + sep

const hint = '//# allFunctionsCalledOnLoad'

const hintModule = {
  path: '\0compile-hint',
  dependencies: new Map(),
  inverseDependencies: new Set(),
  getSource: () => Buffer.from(hint),
  output: [{ type: 'js/script/virtual', data: { code: hint, lineCount: 1, map: [] } }],
}

/**
 * Gives the app's own part of the web start a file of its own. A browser compiles a function when it is first called,
 * and the start is mostly first calls: a file that begins with the hint is compiled whole while it arrives, on another
 * core. That pays for our code, of which the start runs most, and not for the packages, of which it runs little.
 * `patches/` calls this.
 */
function splitStart(start, createFile) {
  const own = [...start.deps].filter(({ path }) => path.startsWith(source) && !path.startsWith(pageTables))
  if (!own.length) return undefined
  for (const module of own) start.deps.delete(module)
  const file = createFile('/start.js', new Set(own))
  file.preModules.add(hintModule)
  return file
}

module.exports = { splitStart }
