import type { ComponentType } from 'react'

import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'

/** Parts of the frame whose code stands on a floor above it. */
interface RoofParts {
  /** The app's tab bar, which the operator designs. */
  TabBar?: ComponentType
  /** The way back to the top of a page that scrolls by itself, missing near the top, and the app's shortcuts. */
  Shortcuts?: ComponentType<{ onToTop?: () => void }>
  /** Runs whenever a page has shown: a member who has just registered gets the gift there. */
  afterShow?: () => void
}

let parts: RoofParts = {}

/** `src/app` hands the parts over before any page is drawn. */
export function installShellParts(given: RoofParts) {
  parts = given
  // A popup that was open when the app ended is not open any more.
  $Storage.set(StorageKey.PopupOpenedState, false).catch(captureException)
}

export const getShellParts = () => parts
