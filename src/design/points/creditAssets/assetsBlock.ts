import type { TextStyle } from 'react-native'

import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import type { AreaStyle } from '@/components/frames/Area'
import { navigateToInstruction } from '@/features/points/pointsPages'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin } from '@/store/selectors'

export enum CreditAssetsEntityId {
  Balance,
  Record,
  CardIcon,
  PointsDetails,
  PointExplain,
}

export interface AssetsEntity {
  id: CreditAssetsEntityId
  name?: string | null
}

export interface AssetsSettings {
  /** 0 a card with the member's name, 1 the points alone. */
  mode?: 0 | 1 | null
  entities?: AssetsEntity[] | null
  card?: {
    style?: {
      color?: string
      backgroundColor?: string
      backgroundImage?: string
      borderRadius?: number
    } | null
    writing?: {
      isWritingShow?: 'on' | 'off' | null
      style?: Pick<TextStyle, 'color' | 'textAlign'> | null
    } | null
  } | null
  style?: AreaStyle | null
  /** "default" on the page that stands in where the operator has designed no points shop. */
  pagesType?: string | null
}

/** What both layouts are given. */
export interface AssetsLayoutProps extends Pick<AssetsSettings, 'card'> {
  isLoggedIn: boolean
  /** Missing while nobody knows it. */
  pointAmount?: number
  writing?: string
  /** Those of the entries that the operator has chosen, in this order. */
  pick: (...ids: CreditAssetsEntityId[]) => AssetsEntity[]
  onNavToPts: (id: CreditAssetsEntityId) => void
}

export const defaultEntities: AssetsEntity[] = [
  { id: CreditAssetsEntityId.Balance, name: '可用积分' },
  { id: CreditAssetsEntityId.Record, name: '兑换记录' },
  { id: CreditAssetsEntityId.CardIcon },
  { id: CreditAssetsEntityId.PointsDetails, name: '积分明细' },
  { id: CreditAssetsEntityId.PointExplain, name: '积分说明' },
]

/** The rules are for everybody; the other pages are a member's own. */
export function openEntry(id: CreditAssetsEntityId) {
  if (id === CreditAssetsEntityId.PointExplain) navigateToInstruction()
  else if (!checkLogin()) navigateToLoginByTenant()
  else if (id === CreditAssetsEntityId.PointsDetails)
    appRouter.navigateTo({ url: '/subpackages/my-points/index' })
  else
    appRouter.navigateTo({
      url: pageUrl('/subpackages/my-virtual-orders/index', { type: VirtualProductTypeEnum.CreditEshop }),
    })
}
