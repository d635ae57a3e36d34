import { CouponType } from '@/common/enums/coupon'
import { OrderTypeEnum } from '@/common/enums/order'
import { RewardTypeEnum } from '@/common/enums/product'
import { SearchType } from '@/common/enums/search'
import { getCouponValueTypeName } from '@/common/pure/couponTexts'

type Labels = Partial<Record<string, string>>

/** People read the analytics, so it gets these words in place of the codes. */
export const SensorsSearchTypeName: Record<SearchType, string> = {
  [SearchType.Merchant]: '品牌',
  [SearchType.Topics]: '话题',
  [SearchType.Member]: '用户',
  [SearchType.Notes]: '笔记',
  [SearchType.Goods]: '商品',
  [SearchType.Activity]: '活动',
}

/** By the target of a link; a target that is not here is told as it is. */
export const SensorLinkTargetNames: Labels = {
  storePage: '首页',
  cart: '购物车',
  memberCenter: '会员中心',
  memberQRCode: '会员码',
  mallActivity: '商场活动',
  'service.coupon': '我的优惠券',
  'service.myPoint': '我的积分',
  'service.parking': '停车缴费',
  'service.electronicBill': '电子小票',
}

/** Where the merchant page was opened from. */
export const MerchantPageSource: Labels = {
  HomeMerchantTab: '首页品牌',
  MerchantGuideSearchResult: '店铺导览搜索结果',
}

export const OrderType: Labels = {
  [OrderTypeEnum.Ordinary]: '普通订单',
  [OrderTypeEnum.Reserve]: '预售订单',
  [OrderTypeEnum.GroupBuying]: '拼团订单',
  [OrderTypeEnum.InternalPurchase]: '内购订单',
  [OrderTypeEnum.MallActivity]: '活动订单',
  [OrderTypeEnum.BlindBox]: '盲盒订单',
  [OrderTypeEnum.CreditEshop]: '积分商城订单',
  [OrderTypeEnum.Bargain]: '砍价订单',
  [OrderTypeEnum.CashierOrder]: '收银订单',
}

export const RewardType: Labels = {
  [RewardTypeEnum.SendPresent]: '满赠',
  [RewardTypeEnum.WithAdditional]: '换购',
  [RewardTypeEnum.SendCoupon]: '送券',
  [RewardTypeEnum.SendPoint]: '送积分',
  [RewardTypeEnum.SubtractMoney]: '满减',
  [RewardTypeEnum.SubtractFreight]: '减运费',
  [RewardTypeEnum.MoneyNth]: '第N件优惠',
  [RewardTypeEnum.SendExperience]: '送成长值',
  [RewardTypeEnum.FixedPrice]: '一口价',
}

export const CouponTypeChinese: Labels = Object.fromEntries(
  Object.values(CouponType).map((type) => [type, getCouponValueTypeName(type)]),
)
