/** @jest-environment node */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { expo } from '../package.json'

const project = join(__dirname, '..')
/** Where a package keeps what it brings along ready built. */
const built = { android: 'local-maven-repo', ios: 'prebuilds' }
const fromSource: Partial<Record<string, { buildFromSource: string[] }>> = expo.autolinking

test('phones get what the patches change: no package comes there as its maker has built it', () => {
  const patches = readdirSync(join(project, 'patches'))
    .map((file) => readFileSync(join(project, 'patches', file), 'utf8'))
    .join('\n')
  const changed = patches.matchAll(/^\+\+\+ b\/node_modules\/(.+?)\/(android|ios)\//gm)
  const lost = [...changed].filter(
    ([, name = '', system = '']) =>
      existsSync(join(project, 'node_modules', name, built[system as keyof typeof built])) &&
      !fromSource[system]?.buildFromSource.includes(name),
  )
  expect(lost.map(([line]) => line)).toEqual([])
})
