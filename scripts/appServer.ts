import type { AddressInfo } from 'node:net'
import { stripVTControlCharacters } from 'node:util'

import { serve } from '@hono/node-server'

import { createMall } from '../sample-mall/createMall'

/** Requests that a development server answers, and no mall. */
function isForBundler(request: Request) {
  const { pathname } = new URL(request.url)
  // The mall has web pages of its own there.
  if (pathname.startsWith('/sites/')) return false
  return (
    request.headers.get('accept')?.includes('text/html') ||
    /\.(bundle|map)$|^\/(_expo|assets|node_modules|favicon\.ico)\b/.test(pathname)
  )
}

async function askBundler(bundler: string, request: Request, tries = 3): Promise<Response> {
  const { pathname, search } = new URL(request.url)
  const headers = { accept: request.headers.get('accept') ?? '', 'accept-encoding': 'identity' }
  const answer = await fetch(bundler + pathname + search, { headers })
  const type = answer.headers.get('content-type') ?? ''
  if (answer.status >= 400) {
    const { message } = (await answer.json()) as { message: string }
    // It fails on files that change while it reads them.
    if (message.startsWith('Metro has encountered an error') && tries > 1) {
      await new Promise((resolve) => setTimeout(resolve, 500))
      return askBundler(bundler, request, tries - 1)
    }
    console.log(stripVTControlCharacters(message))
    return new Response(message, { status: answer.status })
  }
  // A part of the app that loads later is evaluated: without its name, no error in it would tell its place.
  const body = search.includes('modulesOnly=true')
    ? `${await answer.text()}\n//# sourceURL=${request.url}`
    : answer.body
  return new Response(body, { headers: { 'content-type': type } })
}

/** A sample mall of one's own on a free port. It also serves the app: a build, or what a development server bundles. */
export async function openMall(app: ({ webBuild: string } | { bundler: string }) & { simplicity?: boolean }) {
  const mall = createMall(app)
  const answer = (request: Request) =>
    'bundler' in app && isForBundler(request) ? askBundler(app.bundler, request) : mall.fetch(request)

  const server = serve({ fetch: answer, port: 0, hostname: '127.0.0.1' })
  await new Promise((resolve) => server.once('listening', resolve))
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => server.close(),
  }
}
