import { createSlice, saves } from '../slice'

/** The tenant's record: one is compiled into each build. */
export interface Tenant {
  domain: string
  name: string
  theme: string
  tenantId: string
  header?: Record<string, string>
}

export const TENANT_SAVE = 'tenant/save'

export const tenant = createSlice<{ entity: Tenant | null }>(
  { entity: null },
  { [TENANT_SAVE]: saves('entity') },
)
