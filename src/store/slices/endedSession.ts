import { defineSlice, saves } from '../slice'
import type { RootState } from '../store'

export interface EndedSession {
  memberId: number
  /** The pages that were open. */
  pageKeys: string[]
  /** What the app held of the member, until the visitor leaves the login. */
  kept?: { slices: Partial<RootState>; restoreStorage: () => void }
}

interface State {
  entity: EndedSession | null
}

const initial: State = { entity: null }

export const ENDED_SESSION_SAVE = 'endedSession/save'

/** The latest session that the back end has ended, until somebody logs in. */
export const endedSession = defineSlice(initial, { [ENDED_SESSION_SAVE]: saves('entity') })
