import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

import { build } from 'esbuild'

import { Complaint } from '../complaint'
import { runQuietly } from '../processes'

/** The packages that these files of the app need before they run, through whatever they import. */
async function packagesOf(files: string[]) {
  const { metafile } = await build({
    entryPoints: files,
    bundle: true,
    splitting: true,
    write: false,
    metafile: true,
    format: 'esm',
    packages: 'external',
    outdir: 'build',
    alias: { '@': './src' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts'],
    loader: { '.jpg': 'empty', '.png': 'empty' },
  })
  const seen = new Set<string>()
  const packages = new Set<string>()
  const visit = (part: string) => {
    if (seen.has(part)) return
    seen.add(part)
    for (const { path, kind, external } of metafile.outputs[part]?.imports ?? []) {
      if (kind !== 'import-statement') continue
      if (external) packages.add(path)
      else visit(path)
    }
  }
  for (const [part, { entryPoint }] of Object.entries(metafile.outputs)) {
    if (entryPoint && files.includes(entryPoint)) visit(part)
  }
  return [...packages]
}

async function bundle(commandLine: string) {
  const { failed, output } = await runQuietly(commandLine, { EXPO_PUBLIC_MALL_URL: 'self' })
  if (failed) throw new Complaint(`The app cannot be built:\n${output}`)
}

export async function buildApp(folder: string) {
  await bundle(`expo export --platform web --source-maps --output-dir "${folder}"`)
}

/** An app that loads the packages with which the real one starts, and shows a single text. */
export async function buildEmptyApp(folder: string) {
  const packages = await packagesOf(['index.ts', 'src/pages/home/index.tsx'])
  const names = packages.map((_, index) => `package${index}`)
  // Only what lies in the project finds its packages.
  const source = join('build', `empty-${process.pid}`)
  mkdirSync(source, { recursive: true })
  mkdirSync(folder)
  try {
    const lines = [
      ...packages.map((name, index) => `import * as ${names[index]} from '${name}'`),
      `import { registerRootComponent } from 'expo'`,
      `import { Text } from 'react-native'`,
      `const packages = [${names.join(', ')}]`,
      `registerRootComponent(() => <Text>{packages.length}</Text>)`,
    ]
    writeFileSync(join(source, 'index.tsx'), lines.join('\n'))
    const options = `--platform web --dev false --minify true --bundle-output "${join(folder, 'index.js')}"`
    await bundle(`expo export:embed --entry-file ${join(source, 'index.tsx')} ${options}`)
  } finally {
    rmSync(source, { recursive: true })
  }
  writeFileSync(
    join(folder, 'index.html'),
    '<!doctype html><html><body><div id="root"></div><script src="/index.js" defer></script></body></html>',
  )
}
