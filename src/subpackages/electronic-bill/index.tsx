import { useEffect } from 'react'

import { createLook } from '@/components/look'
import { ReceiptList } from '@/features/receipts/ReceiptList'
import { useReceipts } from '@/features/receipts/useReceipts'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { useStore } from '@/store/store'
import { isTebrinOrVexa } from '@/store/tenant'

import { PayRewardPopup } from './PayRewardPopup'

function ElectronicBillListPage() {
  const look = useLook()
  const receipts = useReceipts()
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  useLoginNeeded()
  useEffect(() => void forbbidenInitWithClosestSubsite(), [])
  return (
    <>
      <ReceiptList {...receipts} rowStyle={isTebrinOrVexa() ? look.outlined : undefined} />
      <PayRewardPopup key={subsiteId} />
    </>
  )
}

const useLook = createLook({
  outlined: {
    marginHorizontal: 40,
    borderWidth: 1,
    borderColor: '#AFB5BA',
    borderRadius: 8,
    backgroundColor: 'transparent',
  },
})

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(ElectronicBillListPage),
)
