import type { Page, Request, Route } from 'playwright-core'

import { type Tour, tour, type Tourist } from '../pages/tour'
import { openPage, REMOTE } from './remote'

/**
 * So often the page has paused for 50 ms and asked for nothing new, before the calls that are waiting get their answers.
 * The clock would not do: on a busy machine it runs on while the page has not even begun.
 */
const QUIET_PAUSES = 8
/** Longer than the tick of any count-down or carousel. */
const WATCH = 6500
/** Longer than any page puts off a call of its opening. */
const LINGER = 1500
const MOST_TRIPS = 8

export interface Visit {
  address: string
  /** The calls of each round trip. None of a trip was sent before the trip before had its answers. */
  trips: string[][]
  /** All calls of the opening, also those that the page put off until after its last trip. */
  calls: string[]
  /** What the page went on doing below another one. */
  unrest: string[]
}

interface Watched {
  loading: { files: Set<HTMLScriptElement>; calls: Set<XMLHttpRequest> }
  /** Everything that was told to play. A tune's player stands nowhere in the document. */
  players: Set<HTMLMediaElement>
}

const isCall = (request: Request, page: Page) =>
  ['fetch', 'xhr'].includes(request.resourceType()) &&
  new URL(request.url()).origin === new URL(page.url()).origin

function nameCall(request: Request) {
  const { pathname, search } = new URL(request.url())
  return `${request.method()} ${pathname}${search} ${request.postData() ?? ''}`.trim()
}

/** Runs in the page, before the visit. A busy browser is slow to tell what the page has begun: the page knows at once. */
function watchLoading() {
  const loading: Watched['loading'] = { files: new Set(), calls: new Set() }
  new MutationObserver((records) => {
    for (const node of records.flatMap(({ addedNodes }) => Array.from(addedNodes))) {
      if (!(node instanceof HTMLScriptElement && node.src)) continue
      loading.files.add(node)
      for (const end of ['load', 'error']) node.addEventListener(end, () => loading.files.delete(node))
    }
  }).observe(document, { childList: true, subtree: true })
  const { send } = XMLHttpRequest.prototype
  XMLHttpRequest.prototype.send = function (body) {
    loading.calls.add(this)
    this.addEventListener('loadend', () => loading.calls.delete(this))
    send.call(this, body)
  }
  Object.assign(window, { loading })
}

/** Runs in the page: pauses, and tells whether it loads more than the calls that are held back. */
async function isStillLoading(held: number) {
  await new Promise((resolve) => setTimeout(() => requestIdleCallback(resolve, { timeout: 2000 }), 50))
  const { files, calls } = (window as unknown as Watched).loading
  return files.size > 0 || calls.size > held
}

/** Holds the page's calls back and answers them in waves: a call of the second wave has waited for one of the first. */
async function countTrips(page: Page, open: () => Promise<void>) {
  const held: Route[] = []
  await page.evaluate(watchLoading)
  await page.route('**', (route) => (isCall(route.request(), page) ? held.push(route) : route.continue()))

  const trips: string[][] = []
  await open()
  while (trips.length < MOST_TRIPS) {
    for (let pauses = 0; pauses < QUIET_PAUSES;) {
      const waiting = held.length
      const isBusy = (await page.evaluate(isStillLoading, waiting)) || held.length > waiting
      pauses = isBusy ? 0 : pauses + 1
    }
    const wave = held.splice(0)
    if (!wave.length) break
    trips.push(wave.map((route) => nameCall(route.request())))
    await Promise.all(wave.map((route) => route.continue().then(() => route.request().response())))
  }
  await page.unrouteAll({ behavior: 'ignoreErrors' })
  await Promise.all(held.map((route) => route.continue().catch(() => undefined)))
  return trips
}

async function watchOpening(page: Page, address: string) {
  const calls: string[] = []
  const onRequest = (request: Request) => isCall(request, page) && calls.push(nameCall(request))
  page.on('request', onRequest)
  const trips = await countTrips(page, () => openPage(page, address))
  await page.waitForTimeout(LINGER)
  page.off('request', onRequest)
  return { address, trips, calls }
}

/** Runs in the page. The start ends by fetching the online mall's design ahead, which is no call of the visited page. */
const hasPreloaded = () =>
  performance.getEntriesByType('resource').some(({ name }) => name.includes('/page/type/platformPage'))

/** Runs in the page, before the visit. */
function watchPlayers() {
  const players: Watched['players'] = new Set()
  const { play } = HTMLMediaElement.prototype
  HTMLMediaElement.prototype.play = function () {
    players.add(this)
    return play.call(this)
  }
  Object.assign(window, { players })
}

/** Runs in the page, and has no inner functions with names: the compiler would wrap them in a helper that it lacks. */
async function watchUnrest(duration: number) {
  const changes: string[] = []
  const observer = new MutationObserver((records) => {
    for (const { target } of records) {
      const element = target instanceof Element ? target : target.parentElement
      if (element?.isConnected && !element.checkVisibility()) changes.push(element.textContent.slice(0, 30))
    }
  })
  observer.observe(document.body, { childList: true, subtree: true, characterData: true, attributes: true })
  let frames = 0
  const { requestAnimationFrame } = window
  window.requestAnimationFrame = (draw) => ((frames += 1), requestAnimationFrame(draw))
  await new Promise((resolve) => setTimeout(resolve, duration))
  window.requestAnimationFrame = requestAnimationFrame
  observer.disconnect()
  const players = [
    ...Array.from(document.querySelectorAll<HTMLMediaElement>('video, audio')),
    ...(window as unknown as Watched).players,
  ]
  return [
    ...(changes.length ? [`it draws ("${changes[0]}")`] : []),
    // A toast fades in fewer.
    ...(frames > 40 ? [`it asks for ${frames} frames`] : []),
    ...(players.some(({ paused }) => !paused) ? ['it plays'] : []),
  ]
}

async function visit({ phone, open }: Tourist, address: string): Promise<Visit> {
  await open({ address: REMOTE }, { member: true })
  await phone.page.waitForFunction(hasPreloaded, undefined, { polling: 100, timeout: 60_000 })
  await phone.page.evaluate(watchPlayers)
  const opening = await watchOpening(phone.page, address)
  await openPage(phone.page, REMOTE)
  await phone.settle()
  const top = new URL(phone.page.url()).pathname
  if (top !== REMOTE) return { ...opening, unrest: [`it cannot be covered: ${top} is on top`] }
  // What was under way may end. A page that does not rest is still busy at the second look.
  const look = () => phone.page.evaluate(watchUnrest, WATCH)
  return { ...opening, unrest: (await look()).length ? await look() : [] }
}

/** Opens each address in an app that has started, and then covers it with another page. */
export const visitEveryPage = (party: Tour, addresses: string[]) => tour(party, addresses, visit)

export function callsSentTwice({ address, calls }: Visit) {
  const twice = calls.filter((call, place) => calls.indexOf(call) < place)
  return [...new Set(twice)].map((call) => `${address}: ${call}`)
}
