import type { Page } from 'playwright-core'

import { routeOf } from '../pages/example'
import { findExamples } from '../pages/subjects'

/** A page of the kit that does nothing. Once it has loaded, pages can be opened in the running app. */
export const REMOTE = '/subpackages/kit/remote/index'

interface Remote {
  remoteControl: { open: (url: string) => void; goHome: () => Promise<void> }
}

export const openPage = (page: Page, address: string) =>
  page.evaluate((url) => (window as unknown as Remote).remoteControl.open(url), address)

/** Closes all pages but the tabs. */
export const goHome = (page: Page) =>
  page.evaluate(() => (window as unknown as Remote).remoteControl.goHome())

/** The addresses at which a member's examples begin. The kit's pages are no part of the app that members get. */
export const memberAddresses = (parts: string[] = []) => [
  ...new Set(
    findExamples(parts)
      .examples.filter(({ visitor }) => !visitor)
      .map(({ address, from }) => from ?? address)
      .filter((address) => !routeOf(address).startsWith('/subpackages/kit/')),
  ),
]
