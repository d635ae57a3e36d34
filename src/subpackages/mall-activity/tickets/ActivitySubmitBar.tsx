import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Stepper } from '@/components/inputs/Stepper'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { TicketPrice } from '@/features/activities/TicketPrice'
import { listPricePieces } from '@/features/activities/ticketPrices'
import { useWindow } from '@/platform/window'
import type { MallActivityTicketPrice, TicketCheckoutInfo } from '@/store/records/mallActivityCheckout'

import { getLimitText, getMostTickets, isSubmittable } from './ticketRules'

interface Props extends Partial<TicketCheckoutInfo> {
  /** Without it there is no quantity row. */
  onQuantityChange?: (quantity: number) => void
  onSubmit: () => void
  /** It lies in a sheet, and not at the foot of a page. */
  relative?: boolean
  buttonText?: string
}

export function ActivitySubmitBar({
  onQuantityChange,
  onSubmit,
  relative,
  buttonText = '下一步',
  ...choice
}: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const { round, ticket, quantity, price } = choice
  return (
    <View style={[look.bar, !relative && [look.pinned, { paddingBottom: insets.bottom }]]}>
      {onQuantityChange && (
        <View style={[look.row, look.quantity]}>
          <Text style={look.label}>数量</Text>
          <Text style={look.limit}>{getLimitText(round)}</Text>
          {round && ticket && (
            <View style={look.stepper}>
              <Stepper count={quantity} max={getMostTickets(round, ticket)} onChange={onQuantityChange} />
            </View>
          )}
        </View>
      )}
      <View style={[look.row, look.submit]}>
        <View style={look.prices}>{ticket && !!quantity && price && <Total price={price} />}</View>
        <ThemeButton disabled={!isSubmittable(choice)} style={look.button} onPress={onSubmit}>
          {buttonText}
        </ThemeButton>
      </View>
    </View>
  )
}

/** In characters. A longer total would break into a second line. */
const ROOM_FOR_LARGE_DIGITS = 12

function Total({ price }: { price: MallActivityTicketPrice }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const total = listPricePieces(price.totalSalesAmount, price.totalPointAmount, [0, '元'])
  const listPrice = listPricePieces(price.marketTotalSalesAmount, price.marketTotalPointAmount).join('')
  return (
    <>
      <Text style={look.label}>
        合计{' '}
        <TicketPrice large={total.join('').length <= ROOM_FOR_LARGE_DIGITS} pieces={total} color={primary} />
      </Text>
      {!!listPrice && (
        <Text aria-label={`划线价${listPrice}`} style={look.listPrice}>
          {listPrice}
        </Text>
      )}
    </>
  )
}

const useLook = createLook({
  bar: { paddingHorizontal: 32, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
  pinned: { boxShadow: '0 -1px 2px rgba(0, 0, 0, 0.08)' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  quantity: { height: 112, borderBottomWidth: 1, borderColor: '#e3e3e3' },
  label: { fontSize: 28, color: '#000' },
  limit: { flex: 1, fontSize: 22, fontWeight: 300, color: '#c0311a' },
  stepper: { minWidth: 180, alignItems: 'flex-end' },
  submit: { minHeight: 142 },
  prices: { flex: 1 },
  listPrice: { fontSize: 22, color: '#999999', textDecorationLine: 'line-through' },
  button: { width: 232, height: 80, borderRadius: 40 },
})
