import type { Page, Request, Route } from 'playwright-core'

import { type Tour, tour, type Tourist } from '../pages/tour'
import { openPage, REMOTE } from './remote'

/** For so long nothing new is asked for, before the calls that are waiting get their answers. */
const QUIET = 400
/** Longer than the tick of any count-down or carousel. */
const WATCH = 6500
/** Longer than any page puts off a call of its opening. */
const LINGER = 1500
const MOST_TRIPS = 8

export interface Visit {
  address: string
  /** The calls of each round trip. None of a trip was sent before the trip before had its answers. */
  trips: string[][]
  /** The calls that the page put off, and sent after its last trip. */
  late: string[]
  /** What the page went on doing below another one. */
  unrest: string[]
}

const isCall = (request: Request, page: Page) =>
  ['fetch', 'xhr'].includes(request.resourceType()) &&
  new URL(request.url()).origin === new URL(page.url()).origin

function nameCall(request: Request) {
  const { pathname, search } = new URL(request.url())
  return `${request.method()} ${pathname}${search} ${request.postData() ?? ''}`.trim()
}

/** Holds the page's calls back and answers them in waves: a call of the second wave has waited for one of the first. */
async function countTrips(page: Page, open: () => Promise<void>) {
  const held: Route[] = []
  const files = new Set<Request>()
  let lastNews = Date.now()
  const onRequest = (request: Request) => {
    lastNews = Date.now()
    if (request.resourceType() === 'script') files.add(request)
  }
  const onEnd = (request: Request) => {
    lastNews = Date.now()
    files.delete(request)
  }
  page.on('request', onRequest).on('requestfinished', onEnd).on('requestfailed', onEnd)
  await page.route('**', (route) => (isCall(route.request(), page) ? held.push(route) : route.continue()))

  const trips: string[][] = []
  await open()
  while (trips.length < MOST_TRIPS) {
    lastNews = Date.now()
    while (files.size || Date.now() - lastNews < QUIET) {
      await page.waitForTimeout(50)
      await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2000 })))
    }
    const wave = held.splice(0)
    if (!wave.length) break
    trips.push(wave.map((route) => nameCall(route.request())))
    await Promise.all(wave.map((route) => route.continue().then(() => route.request().response())))
  }
  await page.unrouteAll({ behavior: 'ignoreErrors' })
  await Promise.all(held.map((route) => route.continue().catch(() => undefined)))
  page.off('request', onRequest).off('requestfinished', onEnd).off('requestfailed', onEnd)
  return trips
}

async function hearLateCalls(page: Page) {
  const calls: string[] = []
  const onRequest = (request: Request) => isCall(request, page) && calls.push(nameCall(request))
  page.on('request', onRequest)
  await page.waitForTimeout(LINGER)
  page.off('request', onRequest)
  return calls
}

interface Watched {
  /** Everything that was told to play. A tune's player stands nowhere in the document. */
  players: Set<HTMLMediaElement>
}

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
  await phone.page.evaluate(watchPlayers)
  const trips = await countTrips(phone.page, () => openPage(phone.page, address))
  const late = await hearLateCalls(phone.page)
  await openPage(phone.page, REMOTE)
  await phone.settle()
  const top = new URL(phone.page.url()).pathname
  if (top !== REMOTE) return { address, trips, late, unrest: [`it cannot be covered: ${top} is on top`] }
  // What was under way may end. A page that does not rest is still busy at the second look.
  const look = () => phone.page.evaluate(watchUnrest, WATCH)
  return { address, trips, late, unrest: (await look()).length ? await look() : [] }
}

/** Opens each address in an app that has started, and then covers it with another page. */
export const visitEveryPage = (party: Tour, addresses: string[]) => tour(party, addresses, visit)

export function callsSentTwice({ address, trips, late }: Visit) {
  const calls = [...trips.flat(), ...late]
  const twice = calls.filter((call, place) => calls.indexOf(call) < place)
  return [...new Set(twice)].map((call) => `${address}: ${call}`)
}
