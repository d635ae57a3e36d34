import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { SectionTitle } from '@/features/goods/SectionTitle'
import type { CouponPackageItem } from '@/services/goods/productDetail'
import { getImageUrlByGlobal } from '@/store/theme'

const SHOWN_FOLDED = 3

/** The coupons that a package holds. */
export function ProductDetailCouponPackage({ items }: { items?: CouponPackageItem[] | null }) {
  const look = useLook()
  const [isOpen, setOpen] = useState(false)
  if (!items?.length) return null
  return (
    <View style={look.block}>
      <SectionTitle title="券包内容" />
      <View style={look.list}>
        {drawRows(items.slice(0, isOpen ? undefined : SHOWN_FOLDED), ({ couponRule, quantity }, index) => (
          <View key={index} style={look.row}>
            <Text numberOfLines={1} style={look.name}>
              {couponRule?.name}
            </Text>
            {quantity != null && <Text style={look.count}>{quantity}张</Text>}
          </View>
        ))}
      </View>
      {items.length > SHOWN_FOLDED && (
        <Pressable role="button" style={look.more} onPress={() => setOpen(!isOpen)}>
          <Text style={look.moreText}>{isOpen ? '收起' : '展开全部'}</Text>
          <Image
            source={getImageUrlByGlobal(isOpen ? 'arrow-top.jpg' : 'arrow-bottom.jpg')}
            accessibilityLabel=""
            style={look.icon}
          />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    block: { paddingHorizontal: 32, backgroundColor: '#fff' },
    list: { gap: 20, paddingBottom: 28 },
    row: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 16 },
    name: { flex: 1, fontSize: 22, color: '#666666' },
    count: {
      overflow: 'hidden',
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: 'rgba(0, 0, 0, 0.05)',
      fontSize: 20,
      lineHeight: 32,
      color: '#666666',
    },
    more: { height: 84, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    moreText: { fontSize: 24, color: '#888' },
    icon: { width: 32, height: 32 },
  },
  { block: { backgroundColor: 'transparent' } },
)
