import { useState } from 'react'
import { Text, View } from 'react-native'

import { ActivityMode, InventoryShowType } from '@/common/enums/product'
import { findGroupBuyingOffer, GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { describeDelivery } from '@/features/goods/priceRules'
import type { Id } from '@/services/client'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { PresaleActivity } from '@/services/promotions/presale'
import type { Goods } from '@/store/records/goods'

import { ActivityCountDown } from './price/ActivityCountDown'
import { CouponPriceRow } from './price/CouponPriceRow'
import { FavouriteHeart } from './price/FavouriteHeart'
import { MemberCardLine } from './price/MemberCardLine'
import { usePanelLook } from './price/panelLook'
import { PriceRow } from './price/PriceRow'
import { ProductName } from './price/ProductName'
import { PromotionBanner } from './price/PromotionBanner'
import { ReservationPlan } from './price/ReservationPlan'
import {
  BookedPanel,
  type FinalPayment,
  FinalPaymentLine,
  FlashSaleNotice,
  GroupLine,
} from './price/saleNotices'
import { Tag } from './price/Tag'

interface Props {
  tag?: Tag
  goods: Goods
  goodsId?: Id
  name?: string | null
  description?: string | null
  groupBuyingInfo?: ProductGroupBuying | null
  presaleActivity?: PresaleActivity | null
  /** Each of these two is told only where it is known. */
  finalPayment?: FinalPayment
  groupedCount?: number
  collectSelect?: boolean
  isSupportMemberCardDiscountCombinePromotions?: boolean
  onInternalCollect?: () => void
  /** Gets the start of a flash sale that is still to come. */
  onRemind?: (startTime: number) => void
}

/** What a coupon product costs, and how its sale stands. */
export function ProductDetailInfo(props: Props) {
  const { presaleActivity } = props
  if (presaleActivity?.mode === ActivityMode.Reserve)
    return <ReservationLayout {...props} activity={presaleActivity} />
  return <NormalLayout {...props} />
}

function Heart({ collectSelect, onInternalCollect }: Props) {
  return (
    <FavouriteHeart
      isFavourite={collectSelect}
      outline="Following／normal@2x.png"
      onPress={onInternalCollect}
    />
  )
}

function NormalLayout(props: Props) {
  const {
    tag,
    goods,
    goodsId = goods.id,
    description,
    groupBuyingInfo,
    presaleActivity,
    finalPayment,
  } = props
  const look = usePanelLook()
  const [discountPopupVisible, setDiscountPopupVisible] = useState(false)
  const stockTip =
    goods.inventoryShowType === InventoryShowType.Stock
      ? goods.stock != null && `仅剩${goods.stock}份`
      : goods.stockTip
  const deliveryEndDate =
    presaleActivity?.mode === ActivityMode.FullPayment && presaleActivity.deliveryEndDate
  return (
    <View style={look.panel}>
      <View style={look.withHeart}>
        <CouponPriceRow
          goods={goods}
          tag={tag}
          offer={findGroupBuyingOffer({ id: String(goodsId) }, groupBuyingInfo)}
        />
        <Heart {...props} />
      </View>
      {!!stockTip && <Text style={look.remark}>{stockTip}</Text>}
      {tag === Tag.Flash && goods.flashSale && (
        <FlashSaleNotice flashSale={goods.flashSale} onRemind={props.onRemind} />
      )}
      <MemberCardLine
        discount={goods.memberCardLevelDiscount}
        combinesWithPromotions={props.isSupportMemberCardDiscountCombinePromotions}
        isOpen={discountPopupVisible}
        onChangeOpen={setDiscountPopupVisible}
      />
      <ProductName name={props.name} prefix={tag === Tag.Presell ? '【预售】' : undefined} />
      {tag === Tag.Normal && !!description && (
        <Text numberOfLines={1} style={look.remark}>
          {description}
        </Text>
      )}
      {tag === Tag.Presell && finalPayment && <FinalPaymentLine {...finalPayment} />}
      {tag === Tag.GroupBuying && groupBuyingInfo && (
        <GroupLine size={groupBuyingInfo.groupBuyingNum} groupedCount={props.groupedCount} />
      )}
      {tag === Tag.RushingBuying && <BookedPanel activity={presaleActivity} />}
      {!!deliveryEndDate && <Text style={look.remark}>{describeDelivery(deliveryEndDate)}</Text>}
    </View>
  )
}

function ReservationLayout({ activity, ...props }: Props & { activity: PresaleActivity }) {
  const { goods, description } = props
  const look = usePanelLook()
  const round = activity.rounds?.[0]
  return (
    <>
      {round && (
        <PromotionBanner
          type={GoodsPromotionType.Reserve}
          price={<PriceRow prices={{ price: goods.salesPrice }} isOnPicture />}
          countDown={
            round.countDown && (
              <ActivityCountDown key={JSON.stringify(activity)} countDown={round.countDown} />
            )
          }
        />
      )}
      <View style={look.panel}>
        <View style={look.withHeart}>
          <ProductName name={props.name} />
          <Heart {...props} />
        </View>
        {!!description && <Text style={look.remark}>{description}</Text>}
        {round && (
          <ReservationPlan
            round={round}
            rules={activity.description}
            goodsId={goods.id}
            activityId={activity.id}
          />
        )}
      </View>
    </>
  )
}
