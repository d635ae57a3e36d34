import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const HEAVIEST_OWN_FILE = 300_000
const HEAVY_PACKAGE = 100_000

interface WebFile {
  name: string
  /** The paths of its modules with their weights. */
  modules: [path: string, weight: number][]
}

/** The files that load after the start, from a build with source maps. */
function readLateFiles(build: string): WebFile[] {
  const folder = join(build, '_expo/static/js/web')
  const page = readFileSync(join(build, 'index.html'), 'utf8')
  return readdirSync(folder)
    .filter((name) => name.endsWith('.js') && !page.includes(name))
    .map((name) => {
      const { sources } = JSON.parse(readFileSync(join(folder, `${name}.map`), 'utf8')) as {
        sources: string[]
      }
      const modules = readFileSync(join(folder, name), 'utf8').split(/^(?=__d\()/m)
      return {
        name,
        modules: modules.map((code, place) => [sources[place] ?? name, Buffer.byteLength(code)]),
      }
    })
}

const packageOf = (path: string) => /.*node_modules\/((@[^/]+\/)?[^/]+)/.exec(path)?.[1]
const kilobytes = (weight: number) => `${Math.round(weight / 1000)} kB`

function findHeavyFiles(files: WebFile[]) {
  return files.flatMap(({ name, modules }) => {
    const own = modules.map(([path]) => path).filter((path) => !packageOf(path))
    const entry = own.find((path) => path.endsWith('/index.tsx')) ?? own[0]
    const weight = modules.reduce((sum, [, each]) => sum + each, 0)
    if (name.startsWith('shared-') || !entry || weight <= HEAVIEST_OWN_FILE) return []
    return `${entry} makes a file of ${kilobytes(weight)}: load its heavy part with import().`
  })
}

function findRepeatedPackages(files: WebFile[]) {
  const seen = new Set<string>()
  const repeated = new Map<string, Map<string, number>>()
  for (const [path, weight] of files.flatMap(({ modules }) => modules)) {
    const name = packageOf(path)
    if (name && seen.has(path)) repeated.set(name, (repeated.get(name) ?? new Map()).set(path, weight))
    seen.add(path)
  }
  return [...repeated].flatMap(([name, modules]) => {
    const weight = [...modules.values()].reduce((sum, each) => sum + each, 0)
    return weight > HEAVY_PACKAGE ? `${kilobytes(weight)} of ${name} are carried by more than one file.` : []
  })
}

/** What makes a web build heavier to load than it need be. */
export function findOverweight(build: string) {
  const files = readLateFiles(build)
  return [...findHeavyFiles(files), ...findRepeatedPackages(files)]
}
