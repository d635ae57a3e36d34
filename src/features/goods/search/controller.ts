import type { SortTypeEnum } from '@/common/enums/search'

import type { FilterChoice } from './filters/filterChoice'

/** The tabs of the sort and filter bar. */
export enum ControllerEnum {
  Shoppe = 1,
  /** The order in which a search begins. It has no tab. */
  Comprehensive = 2,
  Sale = 3,
  Price = 4,
  Filtrate = 5,
}

/** What the bar lays over its page's query. */
export type ControllerFields = { sortType: SortTypeEnum } | FilterChoice
