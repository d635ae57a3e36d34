import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { UseCoupon, type UseCouponProps } from '@/features/coupons/card/UseCoupon'
import { getImageUrlByGlobal } from '@/store/theme'

import { MiniPackageCoupon } from './MiniPackageCoupon'

/** Coupons that came together: a row of small cards that unfolds into full ones. */
export function CouponPackage({ name, coupons }: { name: string; coupons: UseCouponProps[] }) {
  const look = useLook()
  const [expanded, setExpanded] = useState(false)
  return (
    <View style={look.block}>
      <View style={look.header}>
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
        <Pressable
          role="button"
          aria-label={`${expanded ? '收起' : '展开'} ${name}`}
          aria-expanded={expanded}
          style={look.toggle}
          onPress={() => setExpanded(!expanded)}
        >
          <Text style={look.count}>{`${coupons.length}张`}</Text>
          <ImagePlus
            src={getImageUrlByGlobal('coupon/down-arrow.png')}
            style={[look.arrow, expanded && look.turned]}
          />
        </Pressable>
      </View>
      {expanded ? (
        <View style={look.cards}>
          {coupons.map((card, index) => (
            <UseCoupon key={index} {...card} />
          ))}
        </View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.cards}>
          {coupons.map((card, index) => (
            <MiniPackageCoupon key={index} {...card} />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    block: { paddingBottom: 24, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
    header: { paddingLeft: 24, flexDirection: 'row', alignItems: 'center' },
    name: { flex: 1, fontSize: 28, fontWeight: 500, color: '#111' },
    toggle: { height: 88, paddingHorizontal: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
    count: { fontSize: 24, color: '#666' },
    arrow: { width: 28, height: 28 },
    turned: { transform: [{ rotate: '180deg' }] },
    cards: { paddingHorizontal: 24, gap: 16 },
  },
  { block: { borderWidth: 1, borderColor: '#000' } },
)
