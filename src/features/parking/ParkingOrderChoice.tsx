import type { ReactElement } from 'react'
import { Pressable, Text, View } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { Radio } from '@/components/inputs/Radio'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { Id } from '@/services/client'
import type { CarparkInvoiceTotals } from '@/services/invoices/carparkInvoice'
import { useStore } from '@/store/store'

import { isMarked } from './orderMarks'
import { ParkingRecordCard } from './ParkingRecordCard'
import { type ChoiceRules, useOrderChoice } from './useOrderChoice'

interface Props extends ChoiceRules {
  empty: ReactElement
  /** Whether one invoice may cover these orders. */
  mayApply: (totals: CarparkInvoiceTotals) => boolean
  /** "开票": the ids are the back end's, so they hold the orders that are not loaded too. */
  onApply: (orderIds: Id[]) => void
  /** The list has been pulled down. */
  onPull?: () => void
}

/** Lets the member mark parking orders for one invoice. It fills its parent; a new `key` starts it over. */
export function ParkingOrderChoice(props: Props) {
  const owner = useStore(({ member, subsite }) => [member.entity?.id, subsite.entity?.id].join(' '))
  return <Choice key={owner} {...props} />
}

function Choice({ empty, mayApply, onApply, onPull, ...rules }: Props) {
  const look = useLook()
  const { orders, marks, totals, isCounted, ...choice } = useOrderChoice(rules)
  useLoadingIndicator(orders.loading || orders.status === LoadingStatusEnum.Loading)
  return (
    <>
      <PagedList
        list={orders}
        keyOf={({ id }) => id}
        renderRow={(order) => (
          <Pressable
            role="checkbox"
            aria-checked={isMarked(marks, order.id)}
            style={look.row}
            onPress={() => choice.onToggleItem(order.id)}
          >
            <Radio checked={isMarked(marks, order.id)} />
            <ParkingRecordCard order={order} toInvoice style={look.card} />
          </Pressable>
        )}
        placeholder={null}
        empty={empty}
        bottom={null}
        onPull={() => {
          choice.clear()
          onPull?.()
        }}
      />
      <SafeAreaFooter style={look.footer}>
        {!!totals?.totalQuantity && <Summary totals={totals} />}
        <View style={look.controls}>
          <MarkAll label="本页全选" checked={marks.selectPageAll} onPress={choice.onTogglePageAll} />
          <MarkAll label="全部全选" checked={marks.selectAll} onPress={choice.onToggleSelectAll} />
          <ThemeButton
            disabled={!(isCounted && totals && mayApply(totals))}
            style={look.button}
            onPress={() => totals && onApply(totals.orderIds)}
          >
            开票
          </ThemeButton>
        </View>
      </SafeAreaFooter>
    </>
  )
}

function Summary({ totals }: { totals: CarparkInvoiceTotals }) {
  const look = useLook()
  const { primary, secondary, isSimple } = useThemeTones()
  const color = isSimple ? secondary : primary
  return (
    <View style={look.summary}>
      <Text style={look.text}>
        共计 <Price sign="¥" amount={totals.totalPayAmountAmount} style={[look.figure, { color }]} />
      </Text>
      <Text style={look.text}>
        共选择<Text style={[look.figure, { color }]}>{totals.totalQuantity}</Text>个订单
      </Text>
    </View>
  )
}

function MarkAll({ label, checked, onPress }: { label: string; checked: boolean; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      {...useTouchArea()}
      style={look.markAll}
      onPress={onPress}
    >
      <Radio checked={checked} />
      <Text style={look.text}> {label}</Text>
    </Pressable>
  )
}

const useLook = createLook(
  {
    row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 24, marginHorizontal: 28 },
    card: { flex: 1 },
    footer: { backgroundColor: '#fff', borderTopWidth: 1, borderColor: '#eee' },
    summary: {
      flexDirection: 'row',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      paddingHorizontal: 32,
      paddingTop: 20,
    },
    figure: { fontSize: 32, fontWeight: 600 },
    text: { fontSize: 26, color: '#333' },
    controls: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 28,
      paddingHorizontal: 28,
      paddingVertical: 16,
    },
    markAll: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    button: { flex: 1, maxWidth: 240, minHeight: 80, marginLeft: 'auto' },
  },
  { card: { borderWidth: 2, borderColor: '#000', backgroundColor: 'transparent' } },
)
