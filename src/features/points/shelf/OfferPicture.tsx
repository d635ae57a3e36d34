import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Cover } from '@/components/pictures/Cover'
import { SellOutTag } from '@/features/goods/card/SellOutTag'
import type { CreditProductItem } from '@/services/points/creditShop'

import { getSellOutText } from './creditRules'

/** The picture of an offer, which tells when it is sold out. `style` gives it its size. */
export function OfferPicture({ good, style }: { good: CreditProductItem; style: StyleProp<ViewStyle> }) {
  const sellOutText = getSellOutText(good)
  return (
    <View style={[styles.box, style]}>
      <Cover src={good.pic} style={StyleSheet.absoluteFill} />
      {!!sellOutText && <SellOutTag customZnText={sellOutText} />}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: '#f6f6f6' } })
