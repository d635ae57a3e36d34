import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'

import { drawFile } from '../../sample-mall/pictures'
import { openMall } from '../appServer'
import { prepareFreshMalls } from './freshMalls'
import { thin } from './thinAnswers'

export type App = Parameters<typeof openMall>[0]

export const MADE_TO_FAIL = '服务器开小差了（演练）'

/** A document of the app's origin without the app. */
export const BACKSTAGE = '/backstage'

export interface Scene {
  member: boolean
  simplicity?: boolean
  /** Is asked of every call, with the route on which it was made. */
  fails?: (call: string, route: string) => boolean
  /** Is asked of every field of every answer, such as `GET /orders.result[2].price`, with the route of its call. */
  leavesOut?: (field: string, route: string) => boolean
}

/** Everything but the app's files and the picture store is a call. */
const isFile = (request: Request, path: string) =>
  request.headers.get('sec-fetch-dest') === 'document' ||
  /\.(bundle|map)$|^\/(_expo\/|assets\b|node_modules\/|favicon\.ico|pictures\/(?!uploads\/))/.test(path)

/** The picture store has a stand-in for a name that it cannot draw. */
function isMissingPicture(path: string) {
  const [, file] = /^\/pictures\/(?!mall\/|films\/|tunes\/)[^/]+\/(.+)/.exec(path) ?? []
  return file !== undefined && !drawFile(decodeURIComponent(file))
}

/** What all stages share: the app's files and the pictures, each fetched once, and the means to make a mall. */
export async function openTheatre(app: App) {
  const source = await openMall(app)
  const freshMall = prepareFreshMalls()
  const files = new Map<string, Promise<{ body: ArrayBuffer; status: number; type: string }>>()

  async function fetchFile(address: string, accept: string) {
    const { pathname } = new URL(address)
    if (isMissingPicture(pathname)) return { body: new ArrayBuffer(0), status: 404, type: '' }
    const answer = await fetch(address, { headers: { accept } })
    if (!answer.ok) files.delete(address)
    const type = answer.headers.get('content-type') ?? ''
    return { body: await answer.arrayBuffer(), status: answer.status, type }
  }

  async function sendFile(request: Request, { pathname, search }: URL) {
    const isDocument = request.headers.get('sec-fetch-dest') === 'document'
    const address = source.address + (isDocument ? '/' : pathname + search)
    const file = files.get(address) ?? fetchFile(address, request.headers.get('accept') ?? '')
    files.set(address, file)
    const { body, status, type } = await file
    const kept = status === 200 ? 'max-age=3600' : 'no-store'
    return new Response(body, { status, headers: { 'content-type': type, 'cache-control': kept } })
  }

  /** An address of its own for one phone, behind which the mall is exchanged for every scene. */
  async function openStage() {
    let answerCall: (request: Request, url: URL) => Response | Promise<Response> = () => Response.error()
    const answer = (request: Request) => {
      const url = new URL(request.url)
      if (url.pathname === BACKSTAGE) return new Response('', { headers: { 'content-type': 'text/html' } })
      return isFile(request, url.pathname) ? sendFile(request, url) : answerCall(request, url)
    }
    const server = serve({ fetch: answer, port: 0, hostname: '127.0.0.1' })
    await new Promise((resolve) => server.once('listening', resolve))

    /** Gives what the phone must remember to take part. */
    function setScene({ member, simplicity, fails, leavesOut }: Scene) {
      const { createMall, memories } = freshMall()
      const mall = createMall({ simplicity })
      answerCall = async (request, { pathname, search }) => {
        const route = new URL(request.headers.get('referer') ?? request.url).pathname
        if (fails?.(`${request.method} ${pathname}${search}`, route))
          return Response.json({ code: 500, message: MADE_TO_FAIL }, { status: 500 })
        const answer = await mall.fetch(request)
        if (!leavesOut || !answer.ok || !answer.headers.get('content-type')?.includes('json')) return answer
        const call = `${request.method} ${pathname}`
        return Response.json(
          thin(await answer.json(), call, (field) => leavesOut(field, route)),
          answer,
        )
      }
      return memories({ member })
    }
    const address = `http://localhost:${(server.address() as AddressInfo).port}`
    return { address, setScene, close: () => void server.close() }
  }

  return { openStage, close: source.close }
}

export type Theatre = Awaited<ReturnType<typeof openTheatre>>
