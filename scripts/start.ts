import { createServer } from 'node:net'

import { serve } from '@hono/node-server'

import { createMall } from '../sample-mall/createMall'
import tenant from '../tenant.json'
import { Complaint } from './complaint'
import { startDevelopmentServer } from './developmentServer'

async function checkPort(port: number, setting: string) {
  const free = await new Promise((resolve) => {
    const server = createServer()
    server.on('error', () => resolve(false))
    server.listen(port, () => server.close(() => resolve(true)))
  })
  if (free) return
  throw new Complaint(
    `Port ${port} is taken. End what uses it, or choose another one: ${setting}=${port + 1} npm start`,
  )
}

async function checkBackEnd(address: string) {
  try {
    await fetch(address, { signal: AbortSignal.timeout(10_000) })
  } catch {
    throw new Complaint(
      `The back end ${address} does not answer. Check "domain" in tenant.json and your network.`,
    )
  }
}

/** Lets the development server bundle the first page, so that it opens at once. */
async function warmUp(address: string) {
  const read = async (path: string) => {
    const answer = await fetch(address + path, { headers: { accept: 'text/html' } })
    const text = await answer.text()
    if (!answer.ok) throw new Complaint(`The app cannot be built:\n${JSON.parse(text).message}`)
    return text
  }
  const [, start = ''] = /<script src="([^"]+)"/.exec(await read('/')) ?? []
  const [, home] = /"(\/src\/pages\/home\/index\.bundle[^"]+)"/.exec(await read(start)) ?? []
  if (home) await read(home)
}

export async function run() {
  const port = Number(process.env.PORT ?? 8081)
  const { hostname, port: domainPort } = new URL(tenant.domain)
  const isSample = hostname === 'localhost'
  const mallPort = Number(process.env.MALL_PORT ?? domainPort)
  await checkPort(port, 'PORT')
  if (isSample) {
    await checkPort(mallPort, 'MALL_PORT')
    serve({ fetch: createMall().fetch, port: mallPort })
  } else {
    await checkBackEnd(tenant.domain)
  }

  console.log('Starting the app …')
  const mallUrl = isSample ? `http://localhost:${mallPort}` : undefined
  const address = await startDevelopmentServer(port, mallUrl, (text) => process.stdout.write(text))
  console.log('Building the first page …')
  await warmUp(address)
  console.log(`\nOpen ${address}\n\nCtrl-C ends it.\n`)
}
