import { pendingPromise } from '@/common/pure/promises'
import { captureException } from '@/services/errorReporter'

let hasRegistered = false
let giftQueued = Promise.resolve()
let settleGift = () => {}

/** Popups that come after the welcome gift wait for this: the gift stands in the queue then, or there is none. */
export const afterNewcomerGift = () => giftQueued

/** Somebody has just registered: the next page that shows looks for the reward. */
export function setCheckNewCommerGift() {
  if (hasRegistered) return
  hasRegistered = true
  const [queued, settle] = pendingPromise()
  giftQueued = queued
  settleGift = settle
}

export async function showNewCommerGiftPopupIfNeeded() {
  if (!hasRegistered) return
  hasRegistered = false
  const settle = settleGift
  try {
    const { showNewcomerGift } = await import('./NewcomerGiftPopup')
    await showNewcomerGift()
  } catch (error) {
    captureException(error)
  } finally {
    settle()
  }
}
