import { useLoad } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'
import { type CarparkInfo, getCarParksSubsiteById, getCarparkSubsites } from '@/services/parking/carpark'
import { useStore } from '@/store/store'

/** How the current mall has set up its carpark. A mall without one has set up nothing. */
export function useCarparkInfo() {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  return useLoad<CarparkInfo>(
    subsiteId !== undefined && (async () => (await getCarParksSubsiteById(String(subsiteId))).data ?? {}),
  )
}

/** The operator's own web pages for the current mall. */
export function useCarparkSubsite(isWanted = true) {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  async function find(signal: AbortSignal) {
    const { data } = await getCarparkSubsites()
    const entry = data?.find(({ id }) => Number(id) === subsiteId)
    if (!entry && !signal.aborted) showToast({ title: '未查询到所在门店的车场配置信息' })
    return entry ?? null
  }
  return useLoad(isWanted && subsiteId !== undefined && find)
}
