import { AccountType } from '@/common/enums/member'
import { useLoad } from '@/components/hooks/useLoad'
import { AccountLog } from '@/features/points/log/AccountLog'
import { BalancePanel, PanelChip } from '@/features/points/log/BalancePanel'
import { useAccountReady } from '@/features/points/useAccountReady'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { configuredPage, useOwnName } from '@/links/webPage'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getGoldExchangeRules } from '@/services/points/gold'

import { useGoldAccount } from './useGoldAccount'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-gold/index': { title?: string; balance?: string; subsiteId?: Id }
  }
}

const open = (url: string) => appRouter.navigateTo(configuredPage(url))

function MyGold() {
  const query = usePageQuery<'/subpackages/my-gold/index'>()
  const isReady = useAccountReady()
  const { balance, name, failed, reload } = useGoldAccount(isReady, query.balance)
  const rules = useLoad(isReady && (async () => (await getGoldExchangeRules()).data?.description))
  const title = useOwnName(query.title) || name || ''
  useNavigationTitle(title)

  const openRules = () => open(pageUrl('/subpackages/my-gold/pages/gold-instruction/index', { title }))
  const openExchange = () =>
    open(pageUrl('/subpackages/my-gold/pages/gold-exchange/index', { title, species: balance }))

  return (
    <>
      <BalancePanel
        name={title}
        balance={balance}
        onRetry={failed ? reload : undefined}
        onRulesPress={rules.data ? openRules : undefined}
      >
        <PanelChip role="link" label="兑换积分" onPress={openExchange}>
          兑换积分 ›
        </PanelChip>
      </BalancePanel>
      <AccountLog type={AccountType.Gold} name={title} isReady={isReady} onRefresh={reload} />
    </>
  )
}

export default withPointsFrame(MyGold)
