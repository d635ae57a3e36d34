import { ActivityMode } from '@/common/enums/product'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { BtnType, findGroupBuyingOffer } from '@/features/goods/goodsPromotion'
import { describeReserveButton, getBtnType, isKeptForFlashSale } from '@/features/goods/purchase/buttonSets'
import { remindOfSale } from '@/features/goods/purchase/remindOfSale'
import type { SalePhase } from '@/features/goods/purchase/useSalePhase'
import { StyleSelectorType } from '@/features/goods/selector/StyleSelectorType'
import type { PresaleActivity } from '@/services/promotions/presale'

import type { Shown } from '../useProduct'
import { BarButton } from './BarButton'

export interface PurchaseProps {
  shown: Shown
  presaleActivity?: PresaleActivity
  onClick: (type: StyleSelectorType) => void
  onGroupBuy: (isJoining: boolean) => void
  onVirtualBuy: () => void
  onPresellBuy: () => void
}

interface Props extends PurchaseProps {
  phase: SalePhase
  isJoining: boolean
}

/** The buttons of goods that are delivered: the first set that fits. */
export function GoodsButtons(props: Props) {
  const { shown, phase, onClick } = props
  const btnType = getBtnType(shown.product, shown.goods)
  const buy = () => onClick(StyleSelectorType.Buy)

  if (props.presaleActivity?.mode === ActivityMode.Reserve) {
    const { label, isEnabled } = describeReserveButton(props.presaleActivity.rounds?.[0])
    return <BarButton label={label} onPress={isEnabled ? props.onPresellBuy : undefined} />
  }
  if (btnType === BtnType.Flash && isKeptForFlashSale(shown.goods)) return <BarButton label="即将开抢" />
  if (phase !== 'start') {
    if (btnType === BtnType.GroupBuying) return <GroupButtons {...props} onBuyAlone={buy} />
    if (btnType === BtnType.Disabled) return <BarButton label="商品已下架" />
    if (btnType === BtnType.Soldout) return <BarButton label="商品已售罄" />
  }
  return (
    <>
      <BarButton
        testID="add-to-cart"
        label="加入购物车"
        outlined
        onPress={() => onClick(StyleSelectorType.Cart)}
      />
      {phase === 'start' ? (
        <ReminderButton shown={shown} />
      ) : (
        <BarButton testID="buy-now" label="立即购买" onPress={buy} />
      )}
    </>
  )
}

/** A coupon goes into no cart and through no selector. */
export function CouponButtons(props: Props) {
  const { shown, phase, onVirtualBuy } = props
  const { product, goods } = shown
  const look = useLook()
  const { secondary } = useThemeTones()
  const btnType = getBtnType(product, goods)

  if (btnType === BtnType.GroupBuying) return <GroupButtons {...props} onBuyAlone={onVirtualBuy} />
  if (btnType === BtnType.Soldout) return <BarButton label="商品已售罄" />
  if (phase === 'start') return <ReminderButton shown={shown} />
  if (goods.saleTime?.salesEndTime && phase === 'none') return <BarButton label="已抢光" />
  return (
    <>
      <Price
        sign="¥"
        amount={goods.salesPrice ?? 0}
        style={[look.price, { color: secondary }]}
        yuanStyle={look.integer}
      />
      {goods.shelfStatus ? (
        <BarButton label="立即抢购" onPress={onVirtualBuy} />
      ) : (
        <BarButton label="已下架" />
      )}
    </>
  )
}

function GroupButtons({ shown, isJoining, onGroupBuy, onBuyAlone }: Props & { onBuyAlone: () => void }) {
  const offer = findGroupBuyingOffer(shown.goods, shown.product.groupBuyingInfo)
  return (
    <>
      <BarButton label="单独购买" price={offer?.price} outlined onPress={onBuyAlone} />
      <BarButton
        label={isJoining ? '去参团' : '我来开团'}
        price={offer?.groupBuyingPrice}
        onPress={() => onGroupBuy(isJoining)}
      />
    </>
  )
}

function ReminderButton({ shown: { goods, product } }: { shown: Shown }) {
  const remind = useAction(() => remindOfSale(goods, product))
  return <BarButton label="提醒我" onPress={() => void remind.run()} />
}

const useLook = createLook({
  price: { flex: 1, fontSize: 28, fontWeight: 500 },
  integer: { fontSize: 48, fontWeight: 700 },
})
