import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Cover } from '@/components/pictures/Cover'
import { SellOutTag } from '@/features/goods/card/SellOutTag'
import type { CreditProductItem } from '@/services/points/creditShop'

import { getSellOutText } from './creditRules'

interface Props {
  good: CreditProductItem
  /** Its name, where no text shows it. */
  alt?: string | null
  style: StyleProp<ViewStyle>
}

/** The picture of an offer, which tells when it is sold out. `style` gives it its size. */
export function OfferPicture({ good, alt, style }: Props) {
  const sellOutText = getSellOutText(good)
  return (
    <View style={[styles.box, style]}>
      <Cover src={good.pic} alt={alt ?? undefined} style={StyleSheet.absoluteFill} />
      {!!sellOutText && <SellOutTag customZnText={sellOutText} />}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: '#f6f6f6' } })
