import { PageType } from '@/common/enums/page'
import { type DesignOptions, getFrontPageByType } from '@/services/mall/page'

export const loadHomeDesign = (options?: DesignOptions) =>
  getFrontPageByType({ type: PageType.Home, relationSubsite: true, ...options })
