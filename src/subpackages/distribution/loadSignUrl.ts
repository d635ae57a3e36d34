import { getContractUrl } from '@/services/distribution/distribution'
import { getState } from '@/store/store'

/** Where the member signs the contract, or reads it afterwards. */
export async function loadSignUrl() {
  const tenant = getState().tenant.entity
  return (tenant && (await getContractUrl(tenant.domain)).data?.signUrl) || undefined
}
