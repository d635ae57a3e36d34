import { openApp } from '../support/openApp'

/** A road is many journeys long. */
export const ROAD_TIME = 300_000

/** A phone on which the app has never run, taken through privacy terms, guide and advert to the home page. */
export async function firstStart() {
  const phone = await openApp('/', { firstStart: true })
  await phone.tap('同意')
  for (const picture of ['一张会员卡', '逛得更尽兴', '开始逛逛']) await phone.tap(picture)
  // The advert also ends by itself, and on a busy machine before the finger is there.
  const skip = phone.page.getByText('跳过')
  await skip.tap({ timeout: 8000 }).catch(() => undefined)
  await skip.waitFor({ state: 'detached' })
  await phone.settle()
  return phone
}
