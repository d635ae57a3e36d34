/*
 * Renders the name of the goods as a heading. The type label, the prefix and the name sit in one
 * Text, so they flow as one paragraph and share its line limit.
 */
import { Pressable, Text } from 'react-native'

import type { ProductPricingType } from '@/common/enums/product'
import { createLook } from '@/components/look'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { copyString } from '@/platform/device/copyString'

interface Props {
  name?: string | null
  productType?: ProductPricingType
  /**
   * Shown but not copied: the long press takes the name alone.
   */
  prefix?: string
  /**
   * Undefined sets no limit, so the whole name shows.
   */
  lines?: number
}

/** A long press copies it. */
export function ProductName({ name, productType, prefix, lines }: Props) {
  const look = useLook()
  return (
    <Pressable role="heading" style={look.touch} onLongPress={() => void copyString(name ?? '')}>
      <Text numberOfLines={lines} style={look.name}>
        <CombineLabel productType={productType} fontSize={32} />
        {prefix}
        {name}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  touch: { flexShrink: 1 },
  name: { fontSize: 32, lineHeight: 46, fontWeight: 600, color: '#111' },
})
