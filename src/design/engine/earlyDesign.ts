import { eventCenter } from '@/platform/events'
import type { Answer } from '@/services/client'
import type { DecorationPage } from '@/services/mall/page'
import { Events } from '@/store/events'
import { getCurrentSubsite } from '@/store/selectors'
import type { Subsite } from '@/store/slices/subsite'

import { type DesignedPage, readDesignedPage } from './designedPage'

export type LoadDesign = () => Answer<DecorationPage>

/** By mall. */
export type Designs = Partial<Record<number, DesignedPage>>

let early: { load: LoadDesign; designs: Designs } | undefined

/**
 * Asks for a page's design as soon as the start has chosen a mall, for a page that is not drawn yet. One that is drawn
 * sooner loads for itself, and shares a call that is under way.
 */
export async function fetchEarlyDesign(load: LoadDesign) {
  const slot = { load, designs: {} }
  early = slot
  const { id } = await new Promise<Subsite>((resolve) => eventCenter.once(Events.SubsiteChanged, resolve))
  if (early !== slot) return
  try {
    const { data } = await load()
    // The start may have put a nearer mall in its place before the call went out.
    if (getCurrentSubsite()?.id === id) slot.designs = { [id]: readDesignedPage(data) }
  } catch {
    // The page asks again, and tells the member.
  }
}

/** What has come for the page that loads in this way. It is handed out once. */
export function takeEarlyDesigns(load: LoadDesign): Designs {
  if (early?.load !== load) return {}
  const { designs } = early
  early = undefined
  return designs
}
