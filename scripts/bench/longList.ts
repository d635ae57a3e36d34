import type { Browser } from 'playwright-core'

import { openPhone } from '../phone'

const SCREENS = 12

/** The most elements that the page holds while a finger runs through its list. */
async function countViews(browser: Browser, address: string, list: string) {
  const phone = await openPhone(browser, address)
  await phone.open(`/subpackages/kit/lists/index?show=${list}`)
  let most = 0
  for (let screen = 0; screen < SCREENS; screen += 1) {
    await phone.scroll(800)
    await phone.settle()
    most = Math.max(most, await phone.page.locator('#root *').count())
  }
  await phone.page.context().close()
  return most
}

/** A list of 2,000 rows against one of 200. */
export const compareLists = async (browser: Browser, address: string) =>
  [await countViews(browser, address, 'long'), await countViews(browser, address, 'short')] as const
