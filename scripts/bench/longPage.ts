import type { Browser, Page } from 'playwright-core'

import { openMall } from '../appServer'
import { openPhone } from '../phone'

const RUNS = 9
const SLOWDOWN = 4
/** The buttons of the page that draws one long page in three ways. */
const [designed, plain, empty] = ['按设计绘制', '直接绘制', '空白']
const LAST_LINE = '第 300 行'

/** Runs in the page: the time from the tap until the last line stands on the screen. */
async function draw([button, lastLine]: [string, string]) {
  const find = (text: string) =>
    Array.from(document.querySelectorAll<HTMLElement>('#root [dir]')).find(
      (element) => element.textContent === text,
    )
  const start = performance.now()
  find(button)?.click()
  while (!find(lastLine)) await new Promise((resolve) => setTimeout(resolve))
  await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
  return performance.now() - start
}

/** Runs in the page: scrolls for two seconds, and counts the frames that came too late for the eye. */
async function scroll() {
  const area = Array.from(document.querySelectorAll('#root div')).findLast(
    (element) => element.scrollHeight > 2 * element.clientHeight && element.clientHeight > 200,
  )
  let late = 0
  let last = performance.now()
  for (let frame = 0; frame < 120; frame += 1) {
    area?.scrollBy(0, 40)
    const now = await new Promise<number>((resolve) => requestAnimationFrame(resolve))
    if (now - last > 25) late += 1
    last = now
  }
  return late
}
