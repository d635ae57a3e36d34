import type { Browser } from 'playwright-core'

import { openPhone } from '../phone'

const PHONES = 5
const TAPS = 200
const TAPS_BETWEEN_CHECKS = 20

/** The same numbers at every run, so that what it finds can be found again. */
function randomNumbers(seed: number) {
  let state = seed
  return () => {
    state = (state * 48271) % 2147483647
    return state / 2147483647
  }
}

async function tapAround(browser: Browser, address: string, seed: number) {
  const random = randomNumbers(seed)
  const troubles: string[] = []
  const phone = await openPhone(browser, address, { member: seed % 2 === 0 })
  const { page } = phone
  page.on('pageerror', (error) => troubles.push(`uncaught ${error.message}`))
  page.context().on('page', (other) => other.close())
  await page.route(/-(API|CENTER|MEMBER)\/|\/api\//, (route) =>
    random() < 0.1
      ? route.fulfill({ status: 500, json: { code: 500, message: '服务器开小差了' } })
      : route.continue(),
  )
  await phone.open('/')
  const { width, height } = page.viewportSize() ?? { width: 390, height: 844 }
  for (let tap = 1; tap <= TAPS; tap += 1) {
    await page.touchscreen.tap(random() * width, random() * height)
    if (tap % TAPS_BETWEEN_CHECKS > 0) continue
    await phone.settle()
    const place = `on ${await page.evaluate(() => location.pathname)}`
    if (!(await page.locator('#root').innerText()).trim()) troubles.push(`a blank page ${place}`)
    const indicator = page.getByRole('progressbar').filter({ visible: true })
    const goes = indicator.first().waitFor({ state: 'hidden', timeout: 5000 })
    await goes.catch(() => troubles.push(`an indicator that does not go away ${place}`))
  }
  await page.context().close()
  return troubles
}

/** A thousand taps at random places while one call in ten fails, and what came of it. */
export async function tapAtRandom(browser: Browser, address: string) {
  const phones = Array.from({ length: PHONES }, (_, index) => tapAround(browser, address, index + 1))
  return { taps: PHONES * TAPS, troubles: [...new Set((await Promise.all(phones)).flat())] }
}
