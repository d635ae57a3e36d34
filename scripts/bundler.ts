import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { createServer } from 'node:http'

import { Complaint } from './complaint'
import { freePort } from './ports'

/**
 * One development server for each folder, shared by everybody who looks at its pages and kept warm for them:
 * it bundles only what changed. It starts with the first look and ends when nobody has looked for a while.
 */

const IDLE_MINUTES = 20

/** Always the same for a folder. Whoever opens it first runs the server, so that there are never two. */
const keeperPort = 20000 + (createHash('sha256').update(process.cwd()).digest().readUInt16BE() % 10000)

interface Bundler {
  folder: string
  address?: string
  failure?: string
}

async function askKeeper(): Promise<Bundler | undefined> {
  try {
    const answer = await fetch(`http://127.0.0.1:${keeperPort}`, { signal: AbortSignal.timeout(120_000) })
    return (await answer.json()) as Bundler
  } catch {
    return undefined
  }
}

/** The address of this folder's development server, started where none runs. */
export async function findBundler() {
  for (let tries = 0; tries < 50; tries += 1) {
    const bundler = await askKeeper()
    if (bundler && bundler.folder !== process.cwd()) break
    if (bundler?.failure) throw new Complaint(bundler.failure)
    if (bundler?.address) return bundler.address
    if (tries === 0) {
      spawn(process.execPath, ['scripts/run.mjs', 'bundler'], { detached: true, stdio: 'ignore' }).unref()
    }
    await new Promise((resolve) => setTimeout(resolve, 200))
  }
  throw new Complaint(
    `Port ${keeperPort}, which this folder's development server uses, is taken by something else.`,
  )
}

export function run() {
  let settle: (bundler: Bundler) => void
  const ready = new Promise<Bundler>((resolve) => (settle = resolve))
  let idle = setTimeout(() => undefined)
  let stop: () => unknown = () => process.exit()

  const keeper = createServer((_request, response) => {
    clearTimeout(idle)
    idle = setTimeout(() => stop(), IDLE_MINUTES * 60_000)
    void ready.then((bundler) => response.end(JSON.stringify(bundler)))
  })
  keeper.on('error', () => process.exit())
  keeper.listen(keeperPort, '127.0.0.1', async () => {
    const port = await freePort()
    const { CI: _, ...environment } = process.env
    const server = spawn('node_modules/.bin/expo', ['start', '--offline', '--port', String(port)], {
      env: { ...environment, EXPO_PUBLIC_MALL_URL: 'self', EXPO_NO_TELEMETRY: '1' },
    })
    let output = ''
    const read = (text: Buffer) => {
      output = (output + text.toString()).slice(-4000)
      if (output.includes('Waiting on'))
        settle({ folder: process.cwd(), address: `http://127.0.0.1:${port}` })
    }
    server.stdout.on('data', read)
    server.stderr.on('data', read)
    stop = () => server.kill()
    server.on('exit', () => {
      settle({ folder: process.cwd(), failure: `The development server did not start:\n${output}` })
      setTimeout(() => process.exit(), 500)
    })
  })
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => stop())
}
