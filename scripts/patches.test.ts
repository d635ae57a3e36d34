/** @jest-environment node */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const project = join(__dirname, '..')
const read = (file: string) => readFileSync(join(project, file), 'utf8')
const { expo } = JSON.parse(read('package.json'))

/** Where a package keeps what it brings along ready built. */
const builtFolders: Record<string, string> = { android: 'local-maven-repo', ios: 'prebuilds' }

test('phones get what the patches change: no package comes there as its maker has built it', () => {
  const patches = readdirSync(join(project, 'patches')).map((file) => read(`patches/${file}`))
  const changed = patches.join('\n').matchAll(/^\+\+\+ b\/node_modules\/(.+?)\/(android|ios)\//gm)
  const lost = [...changed].filter(
    ([, name = '', system = '']) =>
      existsSync(join(project, 'node_modules', name, builtFolders[system] ?? '')) &&
      !expo?.autolinking?.[system]?.buildFromSource.includes(name),
  )
  expect(lost.map(([line]) => line)).toEqual([])
})
