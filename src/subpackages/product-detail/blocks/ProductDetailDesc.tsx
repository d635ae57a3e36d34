import { useState } from 'react'
import { Text, View } from 'react-native'

import { FlashSaleStatus, ProductPricingType } from '@/common/enums/product'
import { type ActivityInfo, findGroupBuyingOffer, GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { describeDelivery, getEstimate, getPrices, isSpecialRenderMode } from '@/features/goods/priceRules'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { Goods } from '@/store/records/goods'
import { isShowEstimatePrice } from '@/store/tenant'

import { ActivityCountDown } from './price/ActivityCountDown'
import { FavouriteHeart } from './price/FavouriteHeart'
import { MemberCardLine } from './price/MemberCardLine'
import { usePanelLook } from './price/panelLook'
import { EstimateRow, PriceRow } from './price/PriceRow'
import { ProductName } from './price/ProductName'
import { PromotionBanner } from './price/PromotionBanner'
import { ReservationPlan } from './price/ReservationPlan'
import { ProductDetailDescription } from './ProductDetailDescription'
import { ProductDetailGroupBuyingInfoBar } from './ProductDetailGroupBuyingInfoBar'

interface Props {
  goods?: Goods | null
  name?: string | null
  description?: string | null
  productType?: ProductPricingType
  promotionType?: GoodsPromotionType
  activityInfo?: ActivityInfo | null
  groupBuyingInfo?: ProductGroupBuying | null
  collectStatus?: boolean
  isSupportMemberCardDiscountCombinePromotions?: boolean
  onInternalCollect?: () => void
  /** The estimated price was tapped. */
  onInternalDiscounts?: () => void
}

const unitOf = ({ goods, productType }: Props) =>
  productType === ProductPricingType.Weight ? goods?.priceDisplayUnit || 'kg' : undefined

/** What the chosen goods cost, and why. */
export function ProductDetailDesc(props: Props) {
  return isSpecialRenderMode(props.promotionType) ? <BannerLayout {...props} /> : <MainLayout {...props} />
}

function MainLayout(props: Props) {
  const { goods, promotionType, activityInfo, groupBuyingInfo } = props
  const look = usePanelLook()
  const [discountPopupVisible, setDiscountPopupVisible] = useState(false)
  const isPresale = promotionType === GoodsPromotionType.FullPayment
  const isForGroups =
    promotionType === GoodsPromotionType.GroupBuying && goods && findGroupBuyingOffer(goods, groupBuyingInfo)
  const estimate = goods && !isForGroups && isShowEstimatePrice() ? getEstimate(goods) : undefined
  return (
    <>
      <View style={look.panel}>
        <View style={look.withHeart}>
          {goods && !estimate && (
            <PriceRow
              prices={getPrices(goods, promotionType, groupBuyingInfo)}
              unit={unitOf(props)}
              limit={goods.limitQuantity}
            />
          )}
          {estimate && (
            <EstimateRow
              estimate={estimate}
              salesPrice={goods?.salesPrice}
              isPresale={isPresale && !estimate.isMemberPrice}
              onPress={
                estimate.isMemberPrice ? () => setDiscountPopupVisible(true) : props.onInternalDiscounts
              }
            />
          )}
          <FavouriteHeart isFavourite={props.collectStatus} onPress={props.onInternalCollect} />
        </View>
        <MemberCardLine
          discount={goods?.memberCardLevelDiscount}
          hidePrice={estimate?.isMemberPrice}
          combinesWithPromotions={props.isSupportMemberCardDiscountCombinePromotions}
          isOpen={discountPopupVisible}
          onChangeOpen={setDiscountPopupVisible}
        />
        <ProductName name={props.name} productType={props.productType} lines={2} />
        <ProductDetailDescription description={props.description} />
        {isPresale && !!activityInfo?.deliveryEndDate && (
          <Text style={look.remark}>{describeDelivery(activityInfo.deliveryEndDate)}</Text>
        )}
      </View>
      <ProductDetailGroupBuyingInfoBar goodsId={goods?.id} groupBuyingInfo={groupBuyingInfo} />
    </>
  )
}

function BannerLayout(props: Props) {
  const { goods, promotionType, activityInfo } = props
  const look = usePanelLook()
  const isBargain = promotionType === GoodsPromotionType.Bargain
  const flashSale = promotionType === GoodsPromotionType.Timelimit ? goods?.flashSale : undefined
  const countDown = isBargain ? undefined : activityInfo?.countDown
  return (
    <>
      <PromotionBanner
        type={promotionType}
        price={
          goods && <PriceRow prices={getPrices(goods, promotionType)} unit={unitOf(props)} isOnPicture />
        }
        comingPrice={flashSale?.status === FlashSaleStatus.NotStarted ? flashSale.price : undefined}
        countDown={
          countDown && <ActivityCountDown key={JSON.stringify(activityInfo)} countDown={countDown} />
        }
      />
      <View style={look.panel}>
        <View style={look.withHeart}>
          <ProductName name={props.name} productType={props.productType} lines={2} />
          <FavouriteHeart isFavourite={props.collectStatus} onPress={props.onInternalCollect} />
        </View>
        {promotionType === GoodsPromotionType.Reserve && activityInfo?.reserveRound && (
          <ReservationPlan
            round={activityInfo.reserveRound}
            rules={activityInfo.description}
            goodsId={goods?.id}
            activityId={activityInfo.presaleActivityId}
          />
        )}
        <ProductDetailDescription description={props.description} />
      </View>
    </>
  )
}
