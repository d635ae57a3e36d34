import type { Locator } from 'playwright-core'

/** Two taps before the page has drawn anything of the first. */
export const tapTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })
