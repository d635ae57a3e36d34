import { PageType } from '@/common/enums/page'
import { getFrontPageByType } from '@/services/mall/page'

export const loadHomeDesign = () => getFrontPageByType({ type: PageType.Home, relationSubsite: true })
