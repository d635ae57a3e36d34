import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useAction } from '@/components/hooks/useAction'
import { useButtonStyle, useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { useTransition } from '@/components/overlays/transition'
import { Price } from '@/components/texts/Price'
import { useBackHandler } from '@/platform/navigation/back'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { toggleSelectAll } from '@/session/checkout/cart'
import type { ShoppingCart } from '@/store/records/cart'
import { dispatch } from '@/store/store'

import { AnimatedArrow } from './AnimatedArrow'
import { deleteSelected } from './cartChanges'
import { DiscountPanel } from './DiscountPanel'
import { SelectControl } from './SelectControl'
import { getAllSelected, getBaskets } from './selection'

interface Props {
  myCart: ShoppingCart
  isEdit: boolean
  /** A trade limit forbids the checkout. */
  isRestricted: boolean
  isSubpackage: boolean
  onCommit: () => void
  /** The discount panel has come over the page, or has gone. */
  onCover: (isCovered: boolean) => void
}

export function MyCartFooter({ myCart, isEdit, isRestricted, isSubpackage, onCommit, onCover }: Props) {
  const look = useLook()
  const { primary, secondary } = useThemeTones()
  const { color = '#fff' } = useButtonStyle('primary')
  const [isPopupOpen, setPopupOpen] = useState(false)
  const { progress, shown } = useTransition(isPopupOpen)
  const close = () => setPopupOpen(false)
  const remove = useAction(deleteSelected)
  useBackHandler(useIsPageShown() && isPopupOpen, close)
  useEffect(() => {
    onCover(shown)
    return () => onCover(false)
  }, [shown, onCover])

  const { payableAmount } = myCart
  const totalDiscount = myCart.totalAmountDiscount ?? 0
  const totalQuantity = myCart.selectedTotalQuantity ?? 0
  const discount = formatPrice(totalDiscount)
  const isDisabled = totalQuantity === 0 || isRestricted
  const Foot = isSubpackage ? SafeAreaFooter : View

  return (
    <View style={shown && [StyleSheet.absoluteFill, look.cover]}>
      {shown && <DiscountPanel {...{ progress, payableAmount, totalDiscount }} onClose={close} />}
      <Foot style={look.foot}>
        <View style={look.bar}>
          <SelectControl
            label="选择全部商品"
            checked={getAllSelected(getBaskets(myCart))}
            onChange={(selected) => dispatch(toggleSelectAll(selected))}
          />
          <Text style={look.all}>全选</Text>
          {isEdit ? (
            <Pressable
              role="button"
              aria-label="删除所选商品"
              style={look.delete}
              onPress={() => remove.run()}
            >
              <Text style={[look.label, { color: primary }]}>删除</Text>
            </Pressable>
          ) : (
            <>
              <Pressable
                role="button"
                aria-expanded={shown}
                style={look.totals}
                onPress={() => setPopupOpen(!shown)}
              >
                <Text style={look.total}>
                  合计:
                  <Price amount={payableAmount} style={{ color: secondary }} yuanStyle={look.yuan} />
                </Text>
                <View style={look.discountLine}>
                  <Text style={look.discount}>优惠:￥{discount}</Text>
                  {discount !== '0.00' && <AnimatedArrow rotated={!shown} />}
                </View>
              </Pressable>
              <ThemeButton
                testID="checkout"
                disabled={isDisabled}
                style={[look.commit, isDisabled && look.disabled]}
                onPress={onCommit}
              >
                <Text style={[look.label, { color: String(color) }]}>
                  结算<Text style={look.count}>({totalQuantity})</Text>
                </Text>
              </ThemeButton>
            </>
          )}
        </View>
      </Foot>
    </View>
  )
}

const useLook = createLook({
  cover: { zIndex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  foot: { borderTopWidth: 1, borderColor: '#ebebeb', backgroundColor: '#fff' },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 112, paddingRight: 32 },
  all: { marginRight: 'auto', fontSize: 26, color: '#222' },
  totals: { flexShrink: 1, alignItems: 'flex-end', paddingHorizontal: 20 },
  total: { fontSize: 24, color: '#222' },
  yuan: { fontSize: 38, fontWeight: 600 },
  discountLine: { flexDirection: 'row', alignItems: 'center' },
  discount: { fontSize: 22, color: '#999' },
  commit: { minWidth: 208, minHeight: 80, paddingHorizontal: 24, borderRadius: 40 },
  disabled: { opacity: 1, borderColor: 'transparent', backgroundColor: 'rgba(128, 128, 128, 0.5)' },
  label: { fontSize: 30, fontWeight: 500 },
  count: { fontSize: 24 },
  delete: {
    paddingHorizontal: 56,
    paddingVertical: 14,
    borderWidth: 2,
    borderRadius: 40,
    borderColor: '#e3e3e3',
  },
})
