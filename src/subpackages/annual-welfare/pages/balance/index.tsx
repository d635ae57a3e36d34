import { AccountType } from '@/common/enums/member'
import { formatPrice } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { AccountLog } from '@/features/points/log/AccountLog'
import { BalancePanel } from '@/features/points/log/BalancePanel'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { getAmountAccounts } from '@/services/member/memberAsset'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** The money that a member has with the mall group, and what came in and went out. */
function Balance() {
  const isMember = useLoginNeeded()
  const { data, failed, reload } = useLoad(
    isMember && (async () => formatPrice((await getAmountAccounts()).data?.availableBalance ?? 0)),
    [],
    requestErrorHandler,
  )
  return (
    <>
      <BalancePanel name="余额" balance={data} onRetry={failed ? reload : undefined} />
      <AccountLog type={AccountType.Amount} name="余额" isReady={isMember} onRefresh={reload} />
    </>
  )
}

export default withPointsFrame(Balance)
