import { RuleTypeEnum } from '@/common/enums/creditShop'
import type { VirtualProductCheckout } from '@/store/records/creditShop'

/** The limit of the whole sale goes before the others. Where it is used up, the back end does the refusing. */
export function getLimitInfo({
  rules,
  sellAmount,
}: Pick<VirtualProductCheckout['product'], 'rules' | 'sellAmount'>) {
  const rule = rules?.find(({ ruleType }) => ruleType === RuleTypeEnum.EachPreiod) ?? rules?.[0]
  if (!rule?.remaindingCount) return { most: sellAmount ?? undefined }
  return { most: rule.remaindingCount, tip: `限购${rule.ruleCount}件，最多可购买${rule.remaindingCount}件` }
}
