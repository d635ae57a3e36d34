import { View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { createLook } from '@/components/look'
import { useSalePhase } from '@/features/goods/purchase/useSalePhase'
import type { Id } from '@/services/client'

import { useLinkedGroup } from '../groups/useLinkedGroup'
import { BarIcons } from './BarIcons'
import { CouponButtons, GoodsButtons, type PurchaseProps } from './PurchaseButtons'
import { EarningsStrip, FullGroupHint, JoinGroupHint, SaleTimeHint } from './strips'

interface Props extends PurchaseProps {
  /** The merchant's designed page. */
  bizId?: Id
  showDistributor: boolean
  onShare: () => void
}

/** The foot of the product page. Its buttons only ask: the page decides what is bought. */
export function ProductDetailBottomButton({ bizId, showDistributor, onShare, ...purchase }: Props) {
  const look = useLook()
  const { shown } = purchase
  const { saleTime, commission } = shown.goods
  const isVirtual = shown.product.type === ProductPricingType.VirtualCoupon
  const phase = useSalePhase(saleTime)
  const group = useLinkedGroup(shown)
  const Buttons = isVirtual ? CouponButtons : GoodsButtons

  const groupHint = !group.hasJoined && (
    <>
      {group.isFull && <FullGroupHint />}
      {group.isOpen && group.isJoining && (
        <JoinGroupHint missing={group.missing} closesAt={shown.groupClosesAt} />
      )}
    </>
  )
  const saleHint = saleTime && phase !== 'none' && (
    <SaleTimeHint saleTime={saleTime} phase={phase} centred={isVirtual} />
  )
  const hintOfGoods = phase === 'start' ? saleHint : groupHint

  return (
    <SafeAreaFooter style={look.footer}>
      {isVirtual && groupHint}
      {showDistributor && <EarningsStrip commission={commission} onShare={onShare} />}
      {isVirtual ? saleHint : hintOfGoods}
      <View style={look.row}>
        {!isVirtual && <BarIcons shown={shown} bizId={bizId} />}
        <Buttons {...purchase} phase={phase} isJoining={group.isJoining} />
      </View>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { backgroundColor: '#ffffff', borderTopWidth: 1, borderColor: '#eee' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 22, paddingVertical: 16, paddingHorizontal: 32 },
})
