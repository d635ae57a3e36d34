import { eventCenter } from '@/platform/events'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { TENANT_SAVE } from '@/store/slices/tenant'
import type { Deferred } from '@/store/store'
import { getExtConfig } from '@/store/tenant'

/** Every call needs the tenant's address, and every picture its theme: this comes before both. */
export const initTenant = (): Deferred<Promise<void>> => async (dispatch) => {
  try {
    const { extConfig } = await getExtConfig()
    dispatch({ type: TENANT_SAVE, payload: extConfig })
    eventCenter.trigger(Events.TenantInit, extConfig)
  } catch (error) {
    captureException(error)
    eventCenter.trigger(Events.TenantError)
  }
}
