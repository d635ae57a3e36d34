import { type StyleProp, Text, type TextStyle, View } from 'react-native'

import { useCardLook } from './cardStyles'
import type { PartProps } from './couponCardData'
import { describeCondition, describeRule, describeValue, isForParkingHours } from './couponWording'

interface ValueProps extends PartProps {
  /** Money as "￥10" or as "10元". */
  unit?: 'symbol' | 'text'
  /** "CouponDetail" on the coupon's own page. */
  pageSource?: string
  style?: StyleProp<TextStyle>
  symbolStyle?: StyleProp<TextStyle>
}

/** A longer figure is drawn smaller, so that it takes no more room than this many digits. */
const DIGITS = 3.2

export function Value({ coupon, scene, disabled, unit, pageSource, style, symbolStyle }: ValueProps) {
  const look = useCardLook(scene)
  const fitted = (text: string) => ({ fontSize: look.value.fontSize! * Math.min(1, DIGITS / text.length) })
  const words = { figure: undefined, word: look.valueLabel, longWord: look.valueLongLabel }
  return (
    <View style={isForParkingHours(coupon) ? look.valueStack : look.valueWrapper}>
      {describeValue(coupon, unit, pageSource).map(([kind, text], index) => (
        <Text
          key={index}
          numberOfLines={1}
          style={[
            kind === 'unit' ? [look.symbol, symbolStyle] : [look.value, fitted(text), style, words[kind]],
            disabled && look.disabledValue,
          ]}
        >
          {text}
        </Text>
      ))}
    </View>
  )
}

interface ConditionProps extends PartProps {
  showNoCondition?: boolean
  style?: StyleProp<TextStyle>
}

export function Condition({ coupon, scene, disabled, showNoCondition, style }: ConditionProps) {
  const look = useCardLook(scene)
  const text = describeCondition(coupon, showNoCondition)
  if (!text) return null
  return (
    <Text numberOfLines={2} style={[look.condition, disabled && look.disabledText, style]}>
      {text}
    </Text>
  )
}

interface RuleProps extends PartProps {
  ruleConfig?: { hide?: boolean }
  pageSource?: string
}

export function Rule({ coupon, scene, disabled, ruleConfig, pageSource }: RuleProps) {
  const look = useCardLook(scene)
  const { value, threshold } = describeRule(coupon, pageSource)
  if (ruleConfig?.hide || (!value.length && !threshold)) return null
  const grey = disabled && look.disabledText
  const gap = value.length > 0 && !threshold.startsWith(' ') ? ' ' : ''
  return (
    <Text numberOfLines={1} style={[look.rule, grey]}>
      {value.map(([kind, text], index) => (
        <Text key={index} style={[kind === 'figure' && look.rulePrice, kind === 'unit' && look.ruleSymbol]}>
          {text}
        </Text>
      ))}
      {!!threshold && <Text style={[look.ruleDescription, grey]}>{gap + threshold}</Text>}
    </Text>
  )
}
