import Big from 'big.js'

import type { CarparkCheckout, CarparkConsumeDiscount } from '@/services/parking/carpark'

type Value = number | string | null | undefined

/** Rules count parking time in hours, the member reads minutes. */
const inShownUnit = (value: Value, deductionType?: string | null) =>
  deductionType === 'HOUR' ? new Big(Number(value) || 0).times(60).toNumber() : (value ?? 0)

export function describeBenefit(benefit: CarparkConsumeDiscount, cardLevelName?: string | null) {
  const { deductionType, ruleConsume } = benefit
  const withUnit = (value: Value) =>
    `${deductionType === 'SPECIFY_VALUE' ? '￥' : ''}${value ?? 0}${deductionType === 'HOUR' ? '分钟' : ''}`
  const spent = Number(benefit.consumeTotalAmount)
  const isReached = spent >= Number(ruleConsume)
  const usable = `可用${withUnit(isReached ? inShownUnit(benefit.ruleDiscount, deductionType) : 0)}`
  const level = benefit.limitMemberCardLevel ? `${cardLevelName ?? ''}，` : ''
  return {
    subtitle: spent && isReached ? `消费金额满${ruleConsume ?? 0}，${usable}` : `${level} ${usable}`,
    applied: `-${withUnit(benefit.discountAmount)}`,
    used: `已使用${withUnit(benefit.alreadyDiscount)}`,
  }
}

export const describeDailyCap = ({
  deductionType,
  limitValue,
}: NonNullable<CarparkCheckout['discountLimit']>) => ({
  limit: inShownUnit(limitValue, deductionType),
  unit: deductionType === 'HOUR' ? '分钟' : '元',
})

/** The amount in the back end's own decimals, two at most. */
export function splitPayable(amount: Value) {
  const [integer, fraction = '00'] = String(amount ?? 0).split('.')
  return [integer, fraction.slice(0, 2)]
}
