import { readFile } from 'node:fs/promises'
import { join, relative } from 'node:path'

import { serveStatic } from '@hono/node-server/serve-static'
import { Hono, type MiddlewareHandler } from 'hono'
import { cors } from 'hono/cors'

import { activitiesCalls } from './activities/calls'
import { afterSaleCalls } from './after-sale/calls'
import { advanceApplications } from './after-sale/records/advanceApplications'
import { campaignsCalls } from './campaigns/calls'
import { checkoutCalls } from './checkout/calls'
import { contentCalls } from './content/calls'
import { couponsCalls } from './coupons/calls'
import { distributionCalls } from './distribution/calls'
import { gamesCalls } from './games/calls'
import { goodsCalls } from './goods/calls'
import { invoicesCalls } from './invoices/calls'
import { mallCalls } from './mall/calls'
import { memberCalls } from './member/calls'
import { merchantsCalls } from './merchants/calls'
import { messagesCalls } from './messages/calls'
import { ordersCalls } from './orders/calls'
import { shipDueOrders } from './orders/records/orders'
import { parkingCalls } from './parking/calls'
import { paymentCalls } from './payment/calls'
import { closeExpiredReceipts } from './payment/records/paymentReceipts'
import { pictures } from './pictures'
import { pointsCalls } from './points/calls'
import { promotionsCalls } from './promotions/calls'
import { receiptsCalls } from './receipts/calls'
import { reviewReceiptPhotos } from './receipts/records/receiptPhotos'
import { reservationsCalls } from './reservations/calls'
import { virtualGoodsCalls } from './virtual-goods/calls'
import { type Domain, Refusal } from './wire'

/** Every domain of the back end, subject by subject. */
const domains: Domain[] = [
  ...activitiesCalls,
  ...afterSaleCalls,
  ...campaignsCalls,
  ...checkoutCalls,
  ...contentCalls,
  ...couponsCalls,
  ...distributionCalls,
  ...gamesCalls,
  ...goodsCalls,
  ...invoicesCalls,
  ...mallCalls,
  ...memberCalls,
  ...merchantsCalls,
  ...messagesCalls,
  ...ordersCalls,
  ...parkingCalls,
  ...paymentCalls,
  ...pointsCalls,
  ...promotionsCalls,
  ...receiptsCalls,
  ...reservationsCalls,
  ...virtualGoodsCalls,
  pictures,
]

/** Records name the mall's pictures without its address, which only the caller knows. */
const addressPictures: MiddlewareHandler = async (context, next) => {
  await next()
  if (!context.res.headers.get('content-type')?.includes('json')) return
  const body = await context.res.text()
  const { origin } = new URL(context.req.url)
  context.res = new Response(body.replace(/("|url\()(?=\/pictures\/)/g, `$1${origin}`), context.res)
}

/** Serves a built web app; every page route is answered by its one document. */
function serveWebBuild(mall: Hono, folder: string) {
  mall.use(serveStatic({ root: relative(process.cwd(), folder) }))
  mall.get('*', async (context, next) =>
    context.req.header('accept')?.includes('text/html')
      ? context.html(await readFile(join(folder, 'index.html'), 'utf8'))
      : next(),
  )
}

/** What members ask under "front", visitors ask under "public". */
function answerVisitors(mall: Hono) {
  for (const { method, path, handler } of mall.routes) {
    if (path.includes('/front/')) mall.on(method, path.replace('/front/', '/public/'), handler)
  }
}

export interface MallSettings {
  /** The folder of a built web app, which the mall serves too. */
  webBuild?: string
  /** The app wears the simplicity look, and not the classic one. */
  simplicity?: boolean
}

/** The whole back end. It answers `mall.request(…)` without a port; `main.ts` opens it on one. */
export function createMall({ webBuild, simplicity = false }: MallSettings = {}) {
  const mall = new Hono()
  mall.use(cors({ origin: '*', exposeHeaders: ['duration'], maxAge: 600 }))
  mall.use(addressPictures)
  mall.use((context, next) => {
    context.set('simplicity', simplicity)
    closeExpiredReceipts()
    reviewReceiptPhotos()
    shipDueOrders()
    advanceApplications()
    return next()
  })
  for (const addCalls of domains) addCalls(mall)
  answerVisitors(mall)
  if (webBuild) serveWebBuild(mall, webBuild)

  mall.notFound((context) =>
    context.json(
      { code: 404, message: `The sample mall has no ${context.req.method} ${context.req.path}` },
      404,
    ),
  )
  mall.onError((error, context) => {
    if (error instanceof Refusal) {
      return context.json({ code: error.code, message: error.message }, error.status)
    }
    console.error(error)
    return context.json({ code: 500, message: '服务器开小差了' }, 500)
  })
  return mall
}
