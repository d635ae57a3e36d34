import { captureException } from '@/services/errorReporter'

let hasRegistered = false

/** Somebody has just registered: the next page that shows looks for the reward. */
export function setCheckNewCommerGift() {
  hasRegistered = true
}

export async function showNewCommerGiftPopupIfNeeded() {
  if (!hasRegistered) return
  hasRegistered = false
  try {
    const { showNewcomerGift } = await import('./NewcomerGiftPopup')
    await showNewcomerGift()
  } catch (error) {
    captureException(error)
  }
}
