import { CreditProductExecuteStatusEnum as Status, RuleTypeEnum } from '@/common/enums/creditShop'
import { RefundType } from '@/common/enums/virtualProduct'
import type { CreditProductDetail, CreditProductLimit } from '@/services/points/creditShop'

const statusLabels: Partial<Record<string, string>> = {
  [Status.NotStarted]: '未开始',
  [Status.Complete]: '已结束',
}

export function getButtonLabel({ creditProduct, executeStatus, pointEnable, saleable }: CreditProductDetail) {
  if (executeStatus !== Status.Started)
    return creditProduct.showRemind ? '提醒我' : (statusLabels[executeStatus ?? ''] ?? '暂不可兑换')
  if (!pointEnable) return '积分不足'
  if (!creditProduct.remainTotalStock) return '售罄'
  return saleable ? '立即兑换' : '今日已售罄，明日再来'
}

export const isExchangeable = ({
  creditProduct,
  executeStatus,
  pointEnable,
  saleable,
}: CreditProductDetail) =>
  executeStatus === Status.Started && !!saleable && !!pointEnable && !!creditProduct.remainTotalStock

const isOfPeriod = ({ ruleType }: CreditProductLimit) => ruleType === RuleTypeEnum.EachPreiod

export const getLimitCount = (rules: CreditProductLimit[]) =>
  rules.find((rule) => !isOfPeriod(rule))?.ruleCount || rules[0]?.ruleCount

/** No limit may be passed, nor what is left. */
export const getMostPieces = ({ rules, creditProduct: { stock, remainTotalStock } }: CreditProductDetail) =>
  Math.min(
    stock || Infinity,
    remainTotalStock || 1,
    ...(rules ?? []).map(({ ruleCount }) => ruleCount || Infinity),
  )

export const getSupportedTags = ({ serviceTags }: CreditProductDetail) =>
  (serviceTags ?? []).filter(({ support }) => support)

const serviceDescriptions: Partial<Record<RefundType, string>> = {
  [RefundType.Expire]: '优惠券到期未使用，系统将自动发起退款，到您的支付账户',
  [RefundType.AnyTime]: '优惠券未使用，进入订单详情页可申请退款',
  [RefundType.PackageRefund]:
    '购买的商品为礼包，礼包中含有多张券时，全部券未使用或未消费，礼包可申请售后退款，礼包中的部分券已使用，不支持售后退款。',
}

/** The services and the limits, explained. */
export function explainRules(offer: CreditProductDetail) {
  const services = getSupportedTags(offer).flatMap(({ code, name }) => {
    const description = code && serviceDescriptions[code]
    return description ? [{ title: name ?? '', description }] : []
  })
  const rules = offer.rules ?? []
  const limits = [
    rules.find(isOfPeriod)?.description,
    ...rules.filter((rule) => !isOfPeriod(rule)).map(({ checkoutDescription }) => checkoutDescription),
  ]
  return rules.length
    ? [...services, { title: '限购', description: limits.filter(Boolean).join('，') }]
    : services
}
