import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { ImagePlus } from '@/components/pictures/ImagePlus'
import { SellOutTag } from '@/features/goods/card/SellOutTag'
import type { CreditProductItem } from '@/services/points/creditShop'
import { getImageUrlByGlobal } from '@/store/theme'

import { getSellOutText } from './creditRules'

/** The picture of an offer, which tells when it is sold out. `style` gives it its size. */
export function OfferPicture({ good, style }: { good: CreditProductItem; style: StyleProp<ViewStyle> }) {
  const sellOutText = getSellOutText(good)
  return (
    <View style={[styles.box, style]}>
      <ImagePlus
        src={good.pic || getImageUrlByGlobal('default-product-cover.jpg')}
        style={StyleSheet.absoluteFill}
      />
      {!!sellOutText && <SellOutTag customZnText={sellOutText} />}
    </View>
  )
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: '#f6f6f6' } })
