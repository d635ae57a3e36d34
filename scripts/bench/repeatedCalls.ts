import type { Browser } from 'playwright-core'

import { findExamples } from '../pages/subjects'
import { openPhone } from '../phone'

const AT_ONCE = 4

async function callsSentTwice(browser: Browser, address: string, route: string) {
  const phone = await openPhone(browser, address, { member: true })
  // The first start of all looks for the nearest mall while the page already stands.
  await phone.open('/')
  const sent = new Set<string>()
  const twice = new Set<string>()
  phone.page.on('request', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType())) return
    const call =
      `${request.method()} ${request.url().replace(address, '')} ${request.postData() ?? ''}`.trim()
    if (sent.has(call)) twice.add(call)
    sent.add(call)
  })
  await phone.open(route)
  await phone.page.context().close()
  return [...twice].map((call) => `${route}: ${call}`)
}

/** Opens every example's address once, and lists the calls that one view sent more than once. */
export async function findRepeatedCalls(browser: Browser, address: string) {
  const waiting = [...new Set(findExamples().examples.map(({ address, from }) => from ?? address))]
  const pages = waiting.length
  const repeated: string[] = []
  const work = async () => {
    for (let route = waiting.shift(); route; route = waiting.shift()) {
      repeated.push(...(await callsSentTwice(browser, address, route)))
    }
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
  return { pages, repeated }
}
