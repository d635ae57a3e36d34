import type { Page } from 'playwright-core'

/** Makes this machine's processor that of a modest phone. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
}
