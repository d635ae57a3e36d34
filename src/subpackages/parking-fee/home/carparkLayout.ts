import { CarparkCheckoutType, CarparkModuleConfigVisibleSettingEnum } from '@/common/enums/parking'
import type { CarparkInfo, CarparkModule } from '@/services/parking/carpark'

export function isModuleVisible({ visible, config }: CarparkModule, cardLevelId?: number | null) {
  if (!visible) return false
  if (config?.visibilitySetting !== CarparkModuleConfigVisibleSettingEnum.VisibleMemberCardLevel) return true
  return !!config.visibleMemberCardLevel?.includes(String(cardLevelId))
}

export const isInternalCheckout = (carpark?: CarparkInfo) =>
  (carpark?.checkoutType ?? CarparkCheckoutType.Internal) === CarparkCheckoutType.Internal

export const findModule = (modules: CarparkModule[] | null | undefined, type: string) =>
  modules?.find(({ moduleType }) => moduleType === type)

/** What stands under the plate where the operator has set nothing up: without it, nobody could pay for a typed one. */
const usualElements: CarparkModule[] = [{ moduleType: 'PAGE_CONTENT_QUERY_PAYMENT', visible: true }]

/** What the operator has switched on, for a member of this card level. */
export function getCarparkLayout(carpark: CarparkInfo | undefined, cardLevelId?: number | null) {
  const isInternal = isInternalCheckout(carpark)
  const elements = (carpark?.pageContentConfigs ?? usualElements).filter(({ visible }) => visible)
  return {
    isInternal,
    // An outside system keeps its payment records to itself.
    modules: (carpark?.moduleConfigs ?? [])
      .filter((entry) => isModuleVisible(entry, cardLevelId))
      .filter(({ moduleType }) => isInternal || moduleType !== 'CARPARK_ORDER'),
    buttons: elements.filter(({ moduleType }) =>
      ['PAGE_CONTENT_ADD_VEHICLE', 'PAGE_CONTENT_QUERY_PAYMENT'].includes(moduleType),
    ),
    points: findModule(elements, 'PAGE_CONTENT_POINTS_DISPLAY'),
    showsFreeSpaces: !!findModule(elements, 'PAGE_CONTENT_PARKING_SPACE_FREE_NUM'),
    navigationButtons: carpark?.navigationButtonConfigs?.filter(({ visible }) => visible) ?? [],
  }
}
