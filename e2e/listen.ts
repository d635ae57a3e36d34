import type { Phone } from '../scripts/phone'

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
