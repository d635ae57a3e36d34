import type { Domain } from '../wire'
import { basicInfos } from './basicInfos'
import { catalog } from './catalog'
import { favourite } from './favourite'
import { productDetail } from './productDetail'
import { productSearch } from './productSearch'
import { review } from './review'
import { search } from './search'

export const goodsCalls: Domain[] = [
  basicInfos,
  catalog,
  favourite,
  review,
  productDetail,
  search,
  productSearch,
]
