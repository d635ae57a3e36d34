import { serve } from '@hono/node-server'

import { host, hostname } from '../scripts/host'
import { createMall } from './createMall'

const port = Number(process.env.PORT ?? 4010)
const mall = createMall({
  webBuild: process.env.WEB_BUILD,
  simplicity: process.env.MALL_LOOK === 'simplicity',
})

const server = serve({ fetch: mall.fetch, port, hostname }, (address) =>
  console.log(`The sample mall is open at http://${host}:${address.port}`),
)
server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is taken. Set PORT to another one.` : error.message,
  )
  process.exit(1)
})
