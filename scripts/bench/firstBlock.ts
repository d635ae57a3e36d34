import type { Browser } from 'playwright-core'

import { openPhone } from '../phone'
import { slowDown } from './slowDown'

const RUNS = 7

interface Start {
  time: number
  bytes: number
}

/**
 * Runs in the page: notes when the first text or picture stands in what scrolls, and what was loaded by then.
 * It has no inner functions with names: the compiler would wrap them in a helper that the page lacks.
 */
function watchFirstBlock(scrolls: boolean) {
  const observer = new MutationObserver(() => {
    const isThere = Array.from(document.querySelectorAll<HTMLElement>('#root div')).some(
      (element) =>
        (!scrolls || /auto|scroll/.test(getComputedStyle(element).overflowY)) &&
        (element.textContent !== '' || element.querySelector('img')),
    )
    if (!isThere) return
    observer.disconnect()
    requestAnimationFrame(() =>
      setTimeout(() => {
        const loads = performance.getEntries().filter((entry) => 'transferSize' in entry)
        const bytes = loads.reduce((sum, load) => sum + (load as PerformanceResourceTiming).transferSize, 0)
        Object.assign(window, { firstBlock: { time: performance.now(), bytes } })
      }),
    )
  })
  observer.observe(document, { childList: true, subtree: true, characterData: true })
}

async function measure(browser: Browser, address: string, scrolls: boolean): Promise<Start> {
  const { page } = await openPhone(browser, address)
  await slowDown(page)
  await page.addInitScript(watchFirstBlock, scrolls)
  await page.goto(address)
  const handle = await page.waitForFunction(() => (window as unknown as { firstBlock?: Start }).firstBlock)
  const start = (await handle.jsonValue()) as Start
  await page.context().close()
  return start
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

/** The home page's first block against the text of an empty app: medians of runs that take turns. */
export async function compareStarts(browser: Browser, app: string, empty: string) {
  const starts: { app: Start; empty: Start }[] = []
  for (let run = 0; run < RUNS; run += 1) {
    starts.push({ app: await measure(browser, app, true), empty: await measure(browser, empty, false) })
  }
  const both = (what: keyof Start, unit: number) =>
    [
      Math.round(median(starts.map((start) => start.app[what])) / unit),
      Math.round(median(starts.map((start) => start.empty[what])) / unit),
    ] as const
  return { time: both('time', 1), weight: both('bytes', 1000) }
}
