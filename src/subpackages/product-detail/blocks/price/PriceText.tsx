import { Text } from 'react-native'

import { formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import type { Amount } from '@/store/records/goods'

interface Props {
  amount: Amount
  color?: string
  sign?: string
  /** Of weighed goods, whose prices may have a third decimal. */
  unit?: string
}

const split = (amount: Amount, unit?: string) =>
  unit ? formatWeightPrice(amount) : splitNumberIntoIntegerAndFloat(amount)

export function MainPrice({ amount, color, sign = '￥', unit, isShort }: Props & { isShort?: boolean }) {
  const look = useLook()
  const [integer, fraction] = split(amount, unit)
  return (
    <Text style={[look.main, { color }]}>
      {sign}
      <Text style={look.integer}>{integer}</Text>
      {isShort && fraction === '00' ? null : `.${fraction}`}
      {unit ? `/${unit}` : null}
    </Text>
  )
}

export function ReferencePrice({ amount, color = '#999', unit, isShort }: Props & { isShort?: boolean }) {
  const look = useLook()
  const text = split(amount, unit).join('.')
  return <Text style={[look.reference, { color }]}>¥{isShort ? text.replace(/\.00$/, '') : text}</Text>
}

const useLook = createLook({
  main: { fontSize: 28, fontWeight: 600 },
  integer: { fontSize: 52 },
  reference: { fontSize: 24, textDecorationLine: 'line-through' },
})
