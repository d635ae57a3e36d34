import type { ReactNode } from 'react'

import type { MerchantSimpleInfo } from '@/services/merchants/merchant'

/** What both layouts of the head are given. A text that is empty, or a handler that is missing, does not show. */
export interface HeadProps {
  info?: MerchantSimpleInfo
  address: string
  sales: string
  introduce: string
  followButton: ReactNode
  onNavigate?: () => void
  onCall?: () => void
  onConsult?: () => void
  onJoin?: () => void
}
