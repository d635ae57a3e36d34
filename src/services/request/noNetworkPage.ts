import { waitWhile } from '@/platform/navigation/pageLife'
import { getCurrentInstance, navigateTo } from '@/platform/navigation/router'
import { isAsking } from '@/platform/overlays/overlay'
import { showToast } from '@/platform/overlays/toast'

import { captureException } from '../errorReporter'
import { NO_NETWORK } from './errorMessages'

const url = '/subpackages/no-network/index'

let opening: Promise<unknown> | undefined
/** The open pages that it has covered, each with the address that has not answered since. */
const coveredPages = new Map<string, string | undefined>()

/** Calls that fail together open one page. */
export async function openNoNetworkPage(address?: string) {
  const page = getCurrentInstance().router
  if (opening || page?.path === url || isAsking()) return
  showToast({ title: NO_NETWORK })
  // A page asks again when the member comes back to it. Covered each time, it could never be left.
  if (page && coveredPages.has(page.key)) return
  if (page) coveredPages.set(page.key, address)
  opening = navigateTo({ url }).catch(captureException)
  await opening
  opening = undefined
}

/** The answers to a page's other calls change nothing: with one that always fails, the page could never be seen. */
export function forgetCoveredPages(answered?: string) {
  for (const [page, address] of coveredPages) if (address === answered) coveredPages.delete(page)
}

/** It covers pages that the member has not left: what comes next there waits until it has gone. */
export async function untilNoNetworkPageCloses() {
  await opening
  await waitWhile(() => getCurrentInstance().router?.path === url)
}
