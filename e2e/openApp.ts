import type { Browser } from 'playwright-core'

import { openMall } from '../scripts/appServer'
import { openBrowser } from '../scripts/browser'
import { findBundler } from '../scripts/bundler'
import { openPhone, type PhoneSettings } from '../scripts/phone'
import { watchTrouble } from '../scripts/trouble'

let browser: Browser | undefined
let mall: Awaited<ReturnType<typeof openMall>> | undefined
const troubles: string[] = []

/** The app that `npm test` has built; on its own, a journey takes it from the development server. */
const findApp = async () =>
  process.env.WEB_BUILD ? { webBuild: process.env.WEB_BUILD } : { bundler: await findBundler() }

/** A phone with the app on it, and this test file's own mall behind it. */
export async function openApp(route = '/', settings?: PhoneSettings) {
  browser ??= await openBrowser()
  mall ??= await openMall(await findApp())
  const phone = await openPhone(browser, mall.address, settings)
  watchTrouble(phone.page, (trouble) => {
    if (!trouble.startsWith('console log')) troubles.push(trouble)
  })
  await phone.open(route)
  return phone
}

/** What pages have complained about since the last call. */
export const takeTroubles = () => troubles.splice(0)

afterAll(async () => {
  await browser?.close()
  mall?.close()
})
