import { streamSSE } from 'hono/streaming'

import type { Domain } from '../wire'

type Listener = (notification: string) => void

const listeners = new Set<Listener>()

/**
 * Stands for the push service of a phone. Whoever wants to see a notification posts one:
 *
 *     curl localhost:4010/push -d '{"title":"春日上新","content":"去看看","extras":{"targetType":"topic","targetUrl":"{\"id\":101}"}}'
 */
export const push: Domain = (mall) => {
  mall.get('/push', (context) =>
    streamSSE(context, async (stream) => {
      const send: Listener = (data) => void stream.writeSSE({ data })
      listeners.add(send)
      await new Promise<void>((resolve) => stream.onAbort(resolve))
      listeners.delete(send)
    }),
  )

  mall.post('/push', async (context) => {
    const notification = JSON.stringify(await context.req.json())
    for (const send of listeners) send(notification)
    return context.body(null, 204)
  })
}
