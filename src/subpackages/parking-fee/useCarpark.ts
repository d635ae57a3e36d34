import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'
import { type CarparkInfo, getCarParksSubsiteById, getCarparkSubsites } from '@/services/parking/carpark'
import { getCurrentSubsite } from '@/store/selectors'
import { useStore } from '@/store/store'

/** How the current mall has set up its carpark. A mall without one has set up nothing. */
export function useCarparkInfo() {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  return useLoad<CarparkInfo>(
    !!subsiteId && (async () => (await getCarParksSubsiteById(subsiteId)).data ?? {}),
  )
}

/** The operator's own web pages for the current mall, if it has any. */
export async function findCarparkSubsite() {
  const subsiteId = getCurrentSubsite()?.id
  return (await getCarparkSubsites()).data.find(({ id }) => Number(id) === subsiteId) ?? null
}

export function useCarparkSubsite(isWanted = true) {
  const load = useLoad(isWanted && findCarparkSubsite)
  useAfterLoad(load, (entry) => !entry && showToast({ title: '未查询到所在门店的车场配置信息' }))
  return load
}
