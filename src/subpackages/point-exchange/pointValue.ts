import type { PointExchangeRule } from '@/services/points/pointExchange'

const LARGEST = 999_999_999

const boundsOf = (rule?: PointExchangeRule | null) => ({
  min: rule?.minUse ?? 0,
  max: rule?.maxUse ?? 0,
  unit: rule?.deductionUnit || 1,
})

/** As many as the member has and the rule allows. */
export function getDefaultPointValue(points: number, rule?: PointExchangeRule | null) {
  const { min, max, unit } = boundsOf(rule)
  if (points < min) return ''
  return points < max ? String(Math.floor(points / unit) * unit) : String(max || '')
}

export function cleanPointValue(text: string) {
  const value = parseInt(text, 10)
  return Number.isNaN(value) ? '' : String(Math.min(value, LARGEST))
}

export function pointValueInvalid(value: number, rule: PointExchangeRule) {
  const { min, max, unit } = boundsOf(rule)
  return value < min || value > max || value % unit !== 0
}

export function describeBounds(rule?: PointExchangeRule | null) {
  const { min, max, unit } = boundsOf(rule)
  return `请输入${unit}的倍数，最多可使用${max}积分，最少可使用${min}积分`
}
