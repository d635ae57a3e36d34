import { StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import type { BrandCard } from './brand'

/** The brand that the search word names. */
export function SearchResultCouponBrandCard({ brandCard }: { brandCard: BrandCard }) {
  const look = useLook()
  const { bgPic, brandPic, brandName, counterNumber } = brandCard
  return (
    <View style={look.band}>
      <View style={look.card}>
        {!!bgPic && <ImagePlus src={bgPic} mode="scaleToFill" style={StyleSheet.absoluteFill} />}
        {!!brandPic && <ImagePlus src={brandPic} style={look.logo} />}
        <View style={look.texts}>
          <Text numberOfLines={1} style={look.name}>
            {brandName}
          </Text>
          <Text style={look.count}>{counterNumber} 专柜</Text>
        </View>
      </View>
    </View>
  )
}

const useLook = createLook({
  band: { alignItems: 'center', paddingTop: 16, backgroundColor: '#fff' },
  card: {
    width: 686,
    minHeight: 152,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    padding: 24,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  logo: { width: 104, height: 104, borderRadius: 12 },
  texts: { flex: 1, gap: 10 },
  name: { fontSize: 32, fontWeight: 600, color: '#fff' },
  count: { fontSize: 24, color: 'rgba(255, 255, 255, 0.8)' },
})
