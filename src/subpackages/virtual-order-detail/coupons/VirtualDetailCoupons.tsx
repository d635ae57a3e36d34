import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { BoughtCouponGroup } from '@/services/virtual-goods/virtualOrder'
import { getImageUrlByGlobal } from '@/store/theme'

import type { CouponUse } from './CouponRows'
import { VirtualDetailCouponItem } from './VirtualDetailCouponItem'

const GROUPS_WHEN_FOLDED = 3

/** The coupons of an order, one card for each kind. */
export function VirtualDetailCoupons({
  itemCoupons,
  ...use
}: CouponUse & { itemCoupons: BoughtCouponGroup[] }) {
  const look = useLook()
  const [showMore, setShowMore] = useState(false)
  if (!itemCoupons.length) return null
  return (
    <View style={look.groups}>
      {itemCoupons.slice(0, showMore ? undefined : GROUPS_WHEN_FOLDED).map((group, index) => (
        <VirtualDetailCouponItem key={group.couponRule?.id ?? index} couponDetail={group} {...use} />
      ))}
      {itemCoupons.length > GROUPS_WHEN_FOLDED && (
        <Pressable
          role="button"
          aria-expanded={showMore}
          hitSlop={12}
          style={look.more}
          onPress={() => setShowMore(!showMore)}
        >
          <Text style={look.moreText}>{showMore ? '收起' : '查看更多'}</Text>
          <ImagePlus
            src={getImageUrlByGlobal(showMore ? 'iconSortAsc.png' : 'iconSortDesc.png')}
            style={look.icon}
          />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  groups: { gap: 24 },
  more: { marginTop: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  moreText: { fontSize: 24, color: '#666666' },
  icon: { width: 24, height: 24 },
})
