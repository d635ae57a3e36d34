import { dirname, resolve } from 'node:path'

import { buildSync } from 'esbuild'

type World = typeof import('../../sample-mall/createMall') & typeof import('../memories')

/**
 * The sample mall keeps its records in its modules. Joined into one function, they can be run anew in a few
 * milliseconds, so that no example meets what another has done.
 */
export function prepareFreshMalls() {
  const entry = resolve('sample-mall/createMall.ts')
  const { outputFiles } = buildSync({
    stdin: {
      contents: `export * from './createMall'; export * from '../scripts/memories'`,
      resolveDir: dirname(entry),
    },
    bundle: true,
    packages: 'external',
    platform: 'node',
    write: false,
  })
  const run = new Function('module', 'require', '__dirname', outputFiles[0]?.text ?? '')
  return () => {
    const module = { exports: {} as World }
    run(module, require, dirname(entry))
    return module.exports
  }
}
