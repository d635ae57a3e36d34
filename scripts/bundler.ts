import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { createServer } from 'node:http'

import { Complaint } from './complaint'
import { startDevelopmentServer } from './developmentServer'
import { freePort } from './ports'

/**
 * One development server for each folder, shared by everybody who looks at its pages and kept warm for them:
 * it bundles only what changed. It starts with the first look and ends when nobody has looked for a while.
 */

const IDLE_MINUTES = 20
const LONGEST_START = 120_000

/** Always the same for a folder. The first command that opens it runs the server, so that there are never two. */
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
  const latest = Date.now() + LONGEST_START
  for (let isStarted = false; Date.now() < latest; isStarted = true) {
    const bundler = await askKeeper()
    if (bundler && bundler.folder !== process.cwd()) break
    if (bundler?.failure) throw new Complaint(bundler.failure)
    if (bundler?.address) return bundler.address
    if (!isStarted) {
      spawn(process.execPath, ['scripts/run.mjs', 'bundler'], { detached: true, stdio: 'ignore' }).unref()
    }
    await new Promise((resolve) => setTimeout(resolve, 200))
  }
  throw new Complaint(
    `This folder's development server does not answer. Does something else use its port, ${keeperPort}?`,
  )
}

export function run() {
  let idle = setTimeout(() => undefined)
  const folder = process.cwd()

  const keeper = createServer(async (_request, response) => {
    clearTimeout(idle)
    idle = setTimeout(() => process.exit(), IDLE_MINUTES * 60_000)
    response.end(JSON.stringify(await bundler))
  })
  const bundler = new Promise<Bundler>((resolve) => {
    keeper.on('error', () => process.exit())
    keeper.listen(keeperPort, '127.0.0.1', async () => {
      try {
        resolve({ folder, address: await startDevelopmentServer(await freePort(), 'self') })
      } catch (error) {
        resolve({ folder, failure: (error as Error).message })
        setTimeout(() => process.exit(), 1000)
      }
    })
  })
}
