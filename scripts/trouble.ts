import { formatWithOptions, stripVTControlCharacters } from 'node:util'

import type { ConsoleMessage, Page, Response } from 'playwright-core'

/**
 * Messages of the browser, the development server and the in-house tracker that need no action. The frame of
 * outside pages may run scripts of its own origin: its sandbox only keeps it from replacing the app.
 */
const noise =
  /Download the React DevTools|^Running application|^Failed to load resource|^%c|^\[Fast Refresh|^wx \| alipay|^An iframe which has both/

interface Frame {
  file: string | null
  lineNumber: number | null
  methodName: string
}

/** Says where in the sources a stack of the development bundle leads; packages are left out. */
async function readStack(stack: string, bundler: string) {
  const frames = Array.from(stack.matchAll(/^ *at (?:(.+?) \()?(http.+?):(\d+):(\d+)\)?$/gm), (match) => ({
    methodName: match[1] ?? '',
    file: match[2]?.replace(/^https?:\/\/[^/]+/, bundler),
    lineNumber: Number(match[3]),
    column: Number(match[4]),
  }))
  if (!frames.length) return ''
  const answer = await fetch(`${bundler}/symbolicate`, {
    method: 'POST',
    body: JSON.stringify({ stack: frames }),
  })
  const sources = ((await answer.json()) as { stack: Frame[] }).stack
  const ours = sources.filter(({ file }) => file?.startsWith(process.cwd()) && !file.includes('node_modules'))
  return ours
    .slice(0, 8)
    .map(
      ({ file, lineNumber, methodName }) =>
        `\n    at ${methodName} ${file?.slice(process.cwd().length + 1)}:${lineNumber}`,
    )
    .join('')
}

async function readConsole(message: ConsoleMessage) {
  const words = await Promise.all(message.args().map((word) => word.jsonValue().catch(() => '…')))
  return words.length ? formatWithOptions({ breakLength: Infinity }, ...words) : message.text()
}

async function readAnswer(response: Response) {
  const text = await response.text().catch(() => '')
  try {
    return stripVTControlCharacters(JSON.parse(text).message ?? text)
  } catch {
    return text.slice(0, 300)
  }
}

/** Tells, once each, what a page has to complain about: its console, uncaught errors, calls that failed. */
export function watchTrouble(page: Page, tell: (trouble: string) => void, bundler?: string) {
  const told = new Set<string>()
  const pending = new Set<Promise<void>>()
  const report = (read: () => Promise<string> | string) => {
    const telling = Promise.resolve(read())
      .catch((error) => String(error))
      .then((trouble) => {
        if (!told.has(trouble)) tell(trouble)
        told.add(trouble)
        pending.delete(telling)
      })
    pending.add(telling)
  }

  page.on('console', (message) => {
    if (!noise.test(message.text()))
      report(async () => `console ${message.type()}: ${await readConsole(message)}`)
  })
  page.on('pageerror', (error) =>
    report(async () =>
      bundler
        ? `uncaught ${error.name}: ${error.message}${await readStack(error.stack ?? '', bundler)}`
        : `uncaught ${error.stack ?? error.message}`,
    ),
  )
  page.on('requestfailed', (request) => {
    const reason = request.failure()?.errorText
    // Given up by the page itself, when it closes or needs a picture no longer.
    if (reason !== 'net::ERR_ABORTED') report(() => `failed ${request.method()} ${request.url()}: ${reason}`)
  })
  page.on('response', (response) => {
    const { pathname } = new URL(response.url())
    if (response.status() < 400 || pathname.endsWith('.bundle')) return
    report(async () => {
      return `${response.status()} ${response.request().method()} ${pathname}: ${await readAnswer(response)}`
    })
  })
  /** Waits until everything is told. What happens again after that is told again. */
  return async () => {
    await Promise.all(pending)
    told.clear()
  }
}
