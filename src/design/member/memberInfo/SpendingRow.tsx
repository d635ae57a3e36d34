import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { LevelUpgrade } from '@/services/member/memberCardLevel'

import { type Card, MemberInfoCardSize, TotalExpenseType } from './settings'

const read: Record<TotalExpenseType, (upgrade: LevelUpgrade) => number | null | undefined> = {
  [TotalExpenseType.Quantity]: (upgrade) => upgrade.currentConsumptionQuantity,
  [TotalExpenseType.Amount]: (upgrade) => upgrade.currentSaleAmount,
}

/** What the member has bought at this level. */
export function SpendingRow({ card, upgrade }: { card: Card; upgrade?: LevelUpgrade }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const items = card.totalExpense?.filter(({ active }) => active) ?? []
  if (!items.length) return null
  return (
    <View style={[look.row, look[card.cardSize ?? MemberInfoCardSize.Small]]}>
      {items.map(({ id, name }) => (
        <Text key={id} style={look.item}>
          {`${name}  `}
          <Text style={{ color: primary }}>{upgrade ? (read[id]?.(upgrade) ?? 0) : '-'}</Text>
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center', paddingTop: 24 },
  small: { width: 462 },
  big: { width: 566 },
  bigPlus: { width: 684 },
  item: { fontSize: 26, lineHeight: 36, color: '#666' },
})
