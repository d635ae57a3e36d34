import { useAction } from '@/components/hooks/useAction'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import {
  type CarNumberRecord,
  getCarNumbersById,
  postDeleteCarNumberById,
  postDeleteCarNumberByNumber,
} from '@/services/parking/carpark'

import { trackParking } from '../trackParking'

interface UnbindOptions {
  isTracked?: boolean
  /** What the loading indicator says; without it there is none. */
  indicator?: string
  /** The changed list is all that tells of the outcome. */
  isSilent?: boolean
}

/** The member's plates, looked at again at each return to the page, and how one is unbound. */
export function useBoundPlates({ isTracked, indicator, isSilent }: UnbindOptions = {}) {
  const load = useLoadOnShow(useIsLoggedIn() && (async () => (await getCarNumbersById()).data))

  async function send({ id, carNumber }: CarNumberRecord) {
    const { status } = await (id ? postDeleteCarNumberById(id) : postDeleteCarNumberByNumber(carNumber))
    const isUnbound = isSilent || status === 200
    if (isUnbound) {
      load.update((plates) => plates.filter((plate) => plate.carNumber !== carNumber))
      await load.reload()
    }
    return isUnbound
  }

  async function ask(plate: CarNumberRecord) {
    if (isTracked) trackParking('删除车辆')
    const { confirm } = await showDialog({
      title: '删除车辆',
      content: `您要删除车牌号${plate.carNumber}吗?`,
    })
    if (!confirm) return
    const isUnbound = await (indicator
      ? showLoadingWhile({ title: indicator }, () => send(plate))
      : send(plate))
    if (!isSilent) showToast(isUnbound ? { title: '删除成功' } : { title: '删除失败', duration: 2000 })
  }
  const unbind = useAction(ask, '接口错误', { rowOf: ({ carNumber }) => carNumber })

  return { ...load, plates: load.data ?? [], unbind: unbind.run }
}
