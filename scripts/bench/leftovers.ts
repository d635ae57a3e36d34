import type { Page } from 'playwright-core'

import { routeOf } from '../pages/example'
import { type Tour, tour, type Tourist } from '../pages/tour'
import { goHome, openPage, REMOTE } from './remote'

const PAGES = 100
/** Longer than any toast or wait of a page. */
const PATIENCE = 15_000

interface Watched {
  /** The timers and frames that are still to fire, each with its delay and the route on which it was set. */
  timers: Map<number | string, string>
}

/** Runs in the page before the app. */
function watchTimers() {
  const timers: Watched['timers'] = new Map()
  const { setTimeout, setInterval, clearTimeout, requestAnimationFrame, cancelAnimationFrame } = window
  // Functions made in a list get no names, which the compiler would give through a helper that the page lacks.
  const [once, again, clear, askFrame, cancelFrame] = [
    (work: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) => {
      const id = setTimeout(() => (timers.delete(id), work(...values)), delay)
      timers.set(id, `a timer of ${delay} ms from ${location.pathname}`)
      return id
    },
    (work: () => void, delay = 0) => {
      const id = setInterval(work, delay)
      timers.set(id, `an interval of ${delay} ms from ${location.pathname}`)
      return id
    },
    (id: number) => (timers.delete(id), clearTimeout(id)),
    (draw: FrameRequestCallback) => {
      const id = requestAnimationFrame((now) => (timers.delete(`frame ${id}`), draw(now)))
      timers.set(`frame ${id}`, `a frame from ${location.pathname}`)
      return id
    },
    (id: number) => (timers.delete(`frame ${id}`), cancelAnimationFrame(id)),
  ]
  Object.assign(window, {
    timers,
    setTimeout: once,
    setInterval: again,
    clearTimeout: clear,
    clearInterval: clear,
    requestAnimationFrame: askFrame,
    cancelAnimationFrame: cancelFrame,
  })
}

/** The tab pages stay by design, and show what the other pages have changed: their views are not counted. */
const takeStock = (page: Page) =>
  page.evaluate(() => {
    const all = Array.from(document.querySelectorAll('body *:not(script)'))
    const tabs = all.find((element) => !element.checkVisibility() && element.querySelector('[role=tablist]'))
    return {
      views: all.filter((element) => !tabs?.contains(element)).length,
      timers: Array.from((window as unknown as Watched).timers.values()),
    }
  })

async function openAndLeave({ phone, open }: Tourist, addresses: string[]) {
  const { page } = phone
  const route = () => new URL(page.url()).pathname
  async function rest() {
    await goHome(page)
    await phone.settle()
    await openPage(page, REMOTE)
    await page.waitForTimeout(PATIENCE)
    return takeStock(page)
  }

  await page.addInitScript(watchTimers)
  await open({ address: REMOTE }, { member: true })
  const before = await rest()
  for (const address of addresses) {
    await openPage(page, address)
    await phone.settle()
    // Back closes a page's dialogs first.
    for (let presses = 0; presses < 4 && route() !== REMOTE; presses += 1) {
      // From a tab page, it would leave the app.
      if (route().startsWith('/pages/')) break
      await phone.back()
      await page.waitForTimeout(200)
    }
    if (route() !== REMOTE) await openPage(page, REMOTE)
  }
  return { before, after: await rest() }
}

/**
 * Leaves out each timer that was there before. One that repeats itself has the same delay, on any route; one that runs
 * to a fixed moment has the same route.
 */
function findNewTimers(before: string[], after: string[]) {
  const added = [...after]
  for (const timer of before) {
    const [delay, route] = timer.split(' from ')
    const place = [
      added.indexOf(timer),
      added.findIndex((other) => other.startsWith(`${delay} from `)),
      added.findIndex((other) => other.endsWith(` from ${route}`)),
    ].find((found) => found >= 0)
    if (place !== undefined) added.splice(place, 1)
  }
  return added
}

/** Opens and leaves a page of every route, a hundred in one run of the app, and tells what is left of them. */
export async function findLeftovers(party: Tour, candidates: string[]) {
  const routes = new Map(candidates.toReversed().map((address) => [routeOf(address), address]))
  const addresses = [...routes.values()].filter((address) => !address.startsWith('/pages/'))
  const runs = Array.from({ length: Math.ceil(addresses.length / PAGES) }, (_, run) =>
    Array.from({ length: PAGES }, (__, place) => addresses[(run * PAGES + place) % addresses.length]!),
  )
  const stocks = await tour({ ...party, phones: runs.length }, runs, openAndLeave)
  const leftovers = stocks.flatMap(({ before, after }) => [
    ...(after.views > before.views ? [`${after.views} views, ${before.views} before`] : []),
    ...findNewTimers(before.timers, after.timers),
  ])
  return { pages: PAGES, runs: runs.length, leftovers }
}
