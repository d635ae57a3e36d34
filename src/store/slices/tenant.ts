import { defineSlice, saves } from '../slice'

/** The mall group that this build serves, and what differs between groups. */
export interface Tenant {
  /** The origin of the back end. */
  domain: string
  name: string
  logo: string
  tenantId: string
  /** Names the fallback colours and the folder of themed pictures. */
  theme: string
  appId: string
  universalLink: string
  weappId: string
  weappOriginalId: string
  miniProgramType?: number
  /** Without it, the device is never positioned. */
  amapAppKey?: { android: string; ios: string }
  /** The origin of the group's web pages. */
  web: string
  sensorsUrl: string
  supportSensors: boolean
  supportMemberCard: boolean
  supportTebrinH5Platform: boolean
  supportRegisterBindPlates: boolean
  enableOpenCardPro: boolean
  /** Members can change their mobile number. */
  showEditPhone: boolean
  simplicityModalBackgroundType: string
  /** Pages without the support footer. */
  disableSupportPages: string[]
  registeredModules: string[]
  /** Sent with every call, in place of headers of the same names. */
  header?: Record<string, string>
  locale?: string
}

interface State {
  entity: Tenant | null
}

const initial: State = { entity: null }

export const TENANT_SAVE = 'tenant/save'

export const tenant = defineSlice(initial, { [TENANT_SAVE]: saves('entity') })
