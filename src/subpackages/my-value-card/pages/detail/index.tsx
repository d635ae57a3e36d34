import { useState } from 'react'

import { OrderStatusReq } from '@/common/enums/order'
import { formatPrice } from '@/common/pure/prices'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { actionStyles } from '@/features/orders/actions/actionStyles'
import { OrderList } from '@/features/orders/list/OrderList'
import { loadCardRules } from '@/features/payment/cardRules'
import { RulesSheet } from '@/features/payment/RulesSheet'
import { BalancePanel } from '@/features/points/log/BalancePanel'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { getMineStoredValueCardAccount } from '@/services/payment/storedValueCard'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** What is left on the member's stored-value cards, and the orders of these cards. */
function ValueCard() {
  const isMember = useLoginNeeded()
  const [showsRules, setShowsRules] = useState(false)
  const { data, failed, reload } = useLoad(
    isMember &&
      (async () => formatPrice((await getMineStoredValueCardAccount()).data?.storedValueCardAccount ?? 0)),
    [],
    requestErrorHandler,
  )
  // A card is paid for in another app.
  useFriendsAnswer(reload)
  const rules = useLoad(loadCardRules)
  return (
    <>
      <BalancePanel
        name="储值余额"
        balance={data}
        onRetry={failed ? reload : undefined}
        onRulesPress={rules.data ? () => setShowsRules(true) : undefined}
      />
      <OrderList
        actionStyle={actionStyles.tab}
        orderType={OrderStatusReq.All}
        isStoredValueCardOrder
        onPull={reload}
      />
      <RulesSheet
        visible={showsRules}
        title="储值卡使用规则"
        rules={rules.data}
        onClose={() => setShowsRules(false)}
      />
    </>
  )
}

export default withPointsFrame(ValueCard)
