import { serve } from '@hono/node-server'

import { address } from './address'
import { createMall } from './mall'

const port = Number(process.env.PORT ?? 4010)
const server = serve({ fetch: createMall([address]).fetch, port }, () =>
  console.log(`The sample mall is open at http://localhost:${port}`),
)
server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is taken. Set PORT to another one.` : error.message,
  )
  process.exit(1)
})
