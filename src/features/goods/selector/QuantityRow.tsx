import { Text, View } from 'react-native'

import { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import { Stepper } from '@/components/inputs/Stepper'
import { createLook } from '@/components/look'
import { showToast } from '@/platform/overlays/toast'
import type { Goods } from '@/store/records/goods'

import { minimumOf } from './choice'
import { getQuantityTip, MOST_PIECES } from './purchase'

interface Props {
  goods: Goods
  /** Pieces, or grams of weighed goods. */
  quantity: number
  isWeight: boolean
  disabled: boolean
  onChange: (quantity: number) => void
}

export function QuantityRow({ goods, quantity, isWeight, disabled, onChange }: Props) {
  const look = useLook()
  const minimum = minimumOf(goods)
  const isUnit = goods.displayUnit === GoodsDisplayUnit.Kg
  const unit = isUnit ? 'kg' : 'g'

  function warn(candidate: number) {
    const title = getQuantityTip(goods, candidate, isWeight)
    if (title) showToast({ title })
    return !title
  }

  return (
    <View style={look.row}>
      <Text style={look.title}>
        {isWeight ? '重量 ' : '数量 '}
        {isWeight && <Text style={look.minimum}>{`${isUnit ? minimum / 1000 : minimum}${unit}起购`}</Text>}
        {!isWeight && minimum > 1 && <Text style={look.minimum}>{minimum}件起售</Text>}
      </Text>
      <Stepper
        count={quantity}
        min={minimum}
        max={goods.stock || MOST_PIECES}
        stepper={(isWeight && goods.stepValue) || 1}
        weight={isWeight ? { type: ProductPricingType.Weight, isUnit, unit, quantity } : undefined}
        disabled={disabled}
        validate={warn}
        onChange={(next) => onChange(next || minimum)}
      />
    </View>
  )
}

const useLook = createLook({
  row: { minHeight: 112, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 32 },
  title: { flex: 1, fontSize: 28, fontWeight: 600, color: '#111' },
  minimum: { fontSize: 24, fontWeight: 400, color: '#999' },
})
