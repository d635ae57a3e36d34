import type { Request } from 'playwright-core'

import type { Phone } from '../../scripts/phone'

/** The calls that the app makes from now on, by the end of their paths: each one's body, else its query. */
export function listenToCalls({ page }: Phone) {
  const calls: { method: string; url: URL; body: string | null }[] = []
  page.on('request', (request) =>
    calls.push({ method: request.method(), url: new URL(request.url()), body: request.postData() }),
  )
  return (method: string, path: RegExp) =>
    calls
      .filter((call) => call.method === method && path.test(call.url.pathname))
      .map(({ url, body }) => (body ? JSON.parse(body) : Object.fromEntries(url.searchParams)))
}

/** The end of a call's path, or a pattern for its whole address. */
type Address = string | RegExp

function watch<Kept>({ page }: Phone, method: string, address: Address, keep: (request: Request) => Kept) {
  const kept: Kept[] = []
  const isMeant = (url: string) =>
    typeof address === 'string' ? new URL(url).pathname.endsWith(address) : address.test(url)
  page.on('request', (request) => {
    if (request.method() === method && isMeant(request.url())) kept.push(keep(request))
  })
  return kept
}

/** A list that grows by the body of each such call. */
export const watchBodies = (phone: Phone, method: string, address: Address) =>
  watch(phone, method, address, (request): Record<string, unknown> => request.postDataJSON())

/** A list that grows by the query of each GET of that address. */
export const watchQueries = (phone: Phone, address: Address) =>
  watch(phone, 'GET', address, (request) => Object.fromEntries(new URL(request.url()).searchParams))

/**
 * A list that grows by the query of every GET that a member's page sends. The calls with which the app's start ends may
 * come only after the page, so this waits for the last of them, which is made for members only. What the app fetches ahead
 * for another tab does not count.
 */
export async function watchAllQueries(phone: Phone) {
  await phone.page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /\/articles\/\d+\/version/.test(name)),
  )
  return watchQueries(phone, /\/(api|front|public)\/(?!page\/type\/)/)
}

/** The properties of the events that the app tracks from now on. Against the sample mall they go to the console. */
export function listenToAnalytics({ page }: Phone) {
  const told: Promise<{ event?: string; properties?: object } | undefined>[] = []
  page.on('console', (line) => {
    if (line.text().startsWith('analytics'))
      told.push(
        line
          .args()[1]!
          .jsonValue()
          .catch(() => undefined),
      )
  })
  return async (event: string) =>
    (await Promise.all(told)).flatMap((record) => (record?.event === event ? [record.properties] : []))
}
