import type { ComponentType } from 'react'

import { $Storage, StorageKey } from '@/app/store/storage'
import { captureException } from '@/services/errorReporter'

/** What stands in rooms above the frame, and belongs into it. */
interface RoofParts {
  /** The app's tab bar, which the operator designs. */
  TabBar?: ComponentType
  /** The way back to the top of a page that scrolls by itself, missing near the top, and the app's shortcuts. */
  Shortcuts?: ComponentType<{ onToTop?: () => void }>
}

let parts: RoofParts = {}

/** The roof hands the parts over before any page is drawn. */
export function installShellParts(given: RoofParts) {
  parts = given
  // A popup that was open when the app ended is not open any more.
  $Storage.set(StorageKey.PopupOpenedState, false).catch(captureException)
}

export const getShellParts = () => parts
