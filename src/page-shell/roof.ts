import type { ComponentType } from 'react'

/** What stands in rooms above the frame, and belongs into it. */
interface RoofParts {
  /** The app's tab bar, which the operator designs. */
  TabBar: ComponentType
  /** After each show of a page, its own handler heard. */
  afterPageShow: () => void
}

let parts: Partial<RoofParts> = {}

/** The roof hands the parts over before any page is drawn. */
export function installShellParts(given: RoofParts) {
  parts = given
}

export const getShellParts = () => parts
