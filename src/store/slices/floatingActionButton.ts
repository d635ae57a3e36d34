import type { ActionButtonType } from '@/common/enums/setting'

import { defineSlice, ownType, saves } from '../slice'

/** Its kind says what it does; the rest is for whoever draws it. */
export interface FloatingActionButton {
  type: ActionButtonType
  [field: string]: unknown
}

interface State {
  entities: FloatingActionButton[]
}

const initial: State = { entities: [] }

export const FLOATING_ACTION_BUTTON_SAVE = ownType('floatingActionButton/save')

export const floatingActionButton = defineSlice(initial, { [FLOATING_ACTION_BUTTON_SAVE]: saves('entities') })
