import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import type { Present } from '@/store/records/goods'

import { CheckoutPrice } from '../CheckoutPrice'
import { useGoodsLook } from './goodsLook'

const tags: Partial<Record<string, string>> = {
  SEND_PRESENT: '满赠',
  WITH_ADDITIONAL: '换购',
  SUBTRACT_MONEY: '满减',
}

/** A present that a promotion gives, or lets the member add for little. */
export function MyCheckoutGoodsReward({ reward, rewardType }: { reward: Present; rewardType: string }) {
  const goodsLook = useGoodsLook()
  const look = useLook()
  const { accent: color } = useThemeTones()
  return (
    <View style={goodsLook.row}>
      <Cover src={reward.goods?.thumbUrl} style={[goodsLook.picture, look.ground]} />
      <View style={goodsLook.content}>
        <View style={goodsLook.titleLine}>
          <Text style={[look.tag, { color, borderColor: hexToRgba(color, 0.5) }]}>{tags[rewardType]}</Text>
          <Text numberOfLines={2} style={goodsLook.name}>
            {reward.name}
          </Text>
        </View>
        <View style={goodsLook.priceLine}>
          <CheckoutPrice sign="¥" amount={reward.salesPrice ?? 0} />
          <Text style={goodsLook.note}>x{reward.quantity}</Text>
        </View>
      </View>
    </View>
  )
}

const useLook = createLook({
  ground: { backgroundColor: '#ccc' },
  tag: {
    minHeight: 30,
    marginTop: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    fontSize: 20,
    lineHeight: 28,
  },
})
