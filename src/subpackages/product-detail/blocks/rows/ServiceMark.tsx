/*
 * Sets a ServiceIcon and a single line of DetailText side by side, leaving the choice of a default
 * icon to ServiceIcon.
 */
import { View } from 'react-native'

import { createLook } from '@/components/look'

import { DetailText } from './ProductsDetailList'
import { ServiceIcon } from './ServiceIcon'

/** A promise in a word, for a row. */
export function ServiceMark({ text, picture }: { text: string; picture?: string }) {
  const look = useLook()
  return (
    <View style={look.mark}>
      <ServiceIcon picture={picture} />
      <DetailText>{text}</DetailText>
    </View>
  )
}

/**
 * The mark may shrink, so a long text is shortened within its row.
 */
const useLook = createLook({
  mark: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 8 },
})
