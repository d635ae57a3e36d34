import type { Browser, Page } from 'playwright-core'

import { openPhone } from '../phone'
import { slowDown } from './slowDown'

const RUNS = 12
/** The buttons of the page that shows one long page in three ways. */
const designed = '按设计绘制'
const plain = '直接绘制'
const empty = '空白'
const lastLine = '第 300 行'
/** Within it, any of the pages is drawn. */
const PATIENCE = 800

/** Runs in the page: scrolls for two seconds, and counts the frames that came too late. */
async function scroll() {
  const area = Array.from(document.querySelectorAll('#root div')).find(
    (element) =>
      element.scrollHeight > 2 * element.clientHeight && getComputedStyle(element).overflowY === 'auto',
  )
  if (!area) throw new Error('The long page does not scroll')
  area.scrollTop = 0
  let late = 0
  let last = performance.now()
  for (let frame = 0; frame < 120; frame += 1) {
    area.scrollBy(0, 60)
    const now = await new Promise<number>((resolve) => requestAnimationFrame(resolve))
    if (now - last > 25) late += 1
    last = now
  }
  return late
}

/** The processor time, in milliseconds, that the page itself has taken so far: others may be busy beside it. */
async function watchProcessor(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN)
  }
}

/**
 * A designed page of 300 nodes against the same elements without the engine, and its scrolling against that of an
 * empty page of the same height. Of all runs the best counts, which is the one that nothing else has disturbed.
 */
export async function compareLongPages(browser: Browser, address: string) {
  const phone = await openPhone(browser, address)
  await phone.open('/subpackages/kit/long-page/index')
  const { page } = phone
  await slowDown(page)
  const readProcessor = await watchProcessor(page)

  const times = { [designed]: Infinity, [plain]: Infinity, [empty]: Infinity }
  const lateFrames = { ...times }
  for (let run = 0; run < RUNS; run += 1) {
    for (const button of [designed, plain, empty] as const) {
      const before = await readProcessor()
      await phone.tap(button)
      await page.waitForTimeout(PATIENCE)
      times[button] = Math.min(times[button], (await readProcessor()) - before)
      if (button !== empty) await page.getByText(lastLine).waitFor()
      if (run % 4 === 0) lateFrames[button] = Math.min(lateFrames[button], await page.evaluate(scroll))
    }
  }
  await page.context().close()
  return {
    drawing: [Math.round(times[designed]), Math.round(times[plain])] as const,
    lateFrames: [lateFrames[designed], lateFrames[empty]] as const,
  }
}
