import Big from 'big.js'

import { AccountType } from '@/common/enums/member'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { BalancePanel } from '@/features/points/log/BalancePanel'
import { useAccountReady } from '@/features/points/useAccountReady'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { useOwnName } from '@/links/webPage'
import { Disabled } from '@/page-shell/disabled'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { getGoldExchangeRules, goldExchangePoints } from '@/services/points/gold'
import { getServerMessage } from '@/services/request/errorMessages'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { type Exchange, ExchangeForm } from '../../exchange/ExchangeForm'
import { useGoldAccount } from '../../useGoldAccount'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-gold/pages/gold-exchange/index': {
      title?: string
      species?: number | null
      subsiteId?: Id
    }
  }
}

const kinds = [
  { pointType: AccountType.Point, label: '消费积分', rate: 'exchangePointValue' } as const,
  { pointType: AccountType.ParkingPoint, label: '停车积分', rate: 'exchangeParkingPointValue' } as const,
]

type Kind = (typeof kinds)[number]

const track = ({ subsite, kind, quantity }: Exchange<Kind>, result: string) =>
  Sensors.track(SensorsEvent.VcoinsUse, {
    vcoins_type: 'zuv贝',
    vcoins_use_num: quantity,
    vcoins_use_orgname: subsite.subsiteName,
    vcoins_use_type: kind.label,
    vcoins_use_result: result,
  })

/** A member turns gold into points of a mall. */
function GoldExchange() {
  const { title, species } = usePageQuery<'/subpackages/my-gold/pages/gold-exchange/index'>()
  const isReady = useAccountReady()
  const { balance, name, isFirstLoad, failed, reload } = useGoldAccount(isReady, species)
  const rules = useLoad(isReady && (async () => (await getGoldExchangeRules()).data))
  useLoadingIndicator(isFirstLoad)
  const currency = useOwnName(title) ?? ''
  useNavigationTitle(name && `${name}换积分`)

  const costOf = (kind: Kind, quantity: number) =>
    Big(rules.data?.[kind.rate] ?? 0)
      .times(quantity)
      .toNumber()

  function describe(kind: Kind, quantity: number) {
    const cost = costOf(kind, quantity)
    return cost > 0 ? `本次消耗${cost}${currency || 'Zuv贝'}兑换${quantity}${kind.label}` : undefined
  }

  function askForRates() {
    showToast({ title: '暂未获取到兑换规则，请稍后重试' })
    void rules.reload()
  }

  async function send(exchange: Exchange<Kind>) {
    const { subsite, kind, quantity } = exchange
    try {
      const reduceGold = costOf(kind, quantity)
      await goldExchangePoints({
        exchangePoint: quantity,
        pointType: kind.pointType,
        reduceGold,
        subsiteId: subsite.id,
      })
    } catch (error) {
      track(exchange, getServerMessage(error) || '兑换失败')
      throw error
    }
    track(exchange, '兑换成功')
  }

  return (
    <ScrollArea>
      <BalancePanel name={currency} balance={balance} onRetry={failed ? reload : undefined} />
      <ExchangeForm
        kinds={kinds}
        describe={describe}
        onRateMissing={askForRates}
        send={send}
        logUrl="/subpackages/my-gold/index"
        onSettled={reload}
      />
    </ScrollArea>
  )
}

export default withPointsFrame(GoldExchange, [Disabled.Share])
