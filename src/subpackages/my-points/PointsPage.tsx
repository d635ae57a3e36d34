import { useState } from 'react'
import { Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { AccountLog } from '@/features/points/log/AccountLog'
import { BalancePanel, PanelChip, usePanelLook } from '@/features/points/log/BalancePanel'
import { navigateToInstruction } from '@/features/points/pointsPages'
import { useAccountReady } from '@/features/points/useAccountReady'
import { getFrontPointRulesDescSubsite } from '@/services/points/points'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { PointsAccount } from './pointsAccounts'
import { StoresPointsDetails } from './StoresPointsDetails'

/** A member's points of one kind: in all, by mall, about to be cleared, and their log. */
export function PointsPage({ account }: { account: PointsAccount }) {
  const look = usePanelLook()
  const { isSimple } = useThemeTones()
  const isReady = useAccountReady()
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const [sheet, setSheet] = useState<'balance' | 'expire'>()

  const total = useLoad(isReady && account.getTotal, [], requestErrorHandler)
  const cleanPoint = useLoad(isReady && (async () => (await account.getCleanPoints()).data?.cleanPoints))
  const stores = useLoad(isReady && (async () => (await account.getByStore()).data ?? []))
  const rules = useLoad(
    isReady &&
      !!subsiteId &&
      (async () => (await getFrontPointRulesDescSubsite(subsiteId, account.rulesType)).data),
  )
  const { desc, copyWriting, picUrl } = rules.data ?? {}
  const linksRules = !!desc && (isSimple || account.linksRulesInClassicLook)

  return (
    <>
      <BalancePanel
        name="积分"
        balance={total.data && formatPointAmount(total.data)}
        onRetry={total.failed ? total.reload : undefined}
        picture={picUrl}
        simpleIcon="simplicity-point.png"
        onBalancePress={() => setSheet('balance')}
        onRulesPress={linksRules ? () => navigateToInstruction(account.rulesType) : undefined}
      >
        {!!copyWriting && (
          <View style={look.line}>
            <ImagePlus
              src={getImageUrlByGlobal('icon_clock.png')}
              tintColor={isSimple ? '#000' : '#fff'}
              style={look.icon}
            />
            <Text style={look.ink}>
              {copyWriting}
              {cleanPoint.failed ? '--' : (cleanPoint.data ?? account.unknownCleanPoints)}
            </Text>
            <PanelChip role="button" label="查看" onPress={() => setSheet('expire')} />
          </View>
        )}
      </BalancePanel>
      <AccountLog
        type={account.type}
        name="积分"
        isReady={isReady}
        onRefresh={() => [total, cleanPoint, stores, rules].forEach(({ reload }) => void reload())}
      />
      <StoresPointsDetails
        isOpen={sheet === 'balance'}
        title="可用积分"
        contentTitle="积分"
        stores={stores}
        figure="balance"
        onClose={() => setSheet(undefined)}
      />
      <StoresPointsDetails
        isOpen={sheet === 'expire'}
        title="清零积分"
        contentTitle="清零积分"
        stores={stores}
        figure="expire"
        onClose={() => setSheet(undefined)}
      />
    </>
  )
}
