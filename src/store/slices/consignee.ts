import { defineSlice, saves } from '../slice'

export interface Region {
  id: number
  name: string
}

/** A delivery address of the member. */
export interface Consignee {
  id: number
  name: string
  mobile: string
  /** Province to district. */
  regions: Region[]
  address: string
  isDefault: boolean
  valid: boolean
  tag?: string
  mail?: string
  phone?: string
  postCode?: string
}

interface State {
  entities: Consignee[]
  loading?: boolean
}

const initial: State = { entities: [] }

export const CONSIGNEE_SAVE = 'consignee/save'
export const CONSIGNEE_LOADING = 'consignee/loading'

export const consignee = defineSlice(initial, {
  [CONSIGNEE_SAVE]: saves('entities'),
  [CONSIGNEE_LOADING]: saves('loading'),
})

export const deleteAllConsignee = () => ({ type: CONSIGNEE_SAVE, payload: [] as Consignee[] }) as const
