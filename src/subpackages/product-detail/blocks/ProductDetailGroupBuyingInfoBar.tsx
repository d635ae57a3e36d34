import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { GroupBuyingLimit } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { findGroupBuyingOffer } from '@/features/goods/goodsPromotion'
import { RowArrow } from '@/features/goods/RowArrow'
import type { Id } from '@/services/client'
import type { ProductGroupBuying } from '@/services/goods/productDetail'

import { BlockSheet } from './rows/BlockSheet'
import { SheetNote } from './rows/SheetNote'

interface Props {
  goodsId?: Id
  groupBuyingInfo?: ProductGroupBuying | null
}

/** How large a group is and who may join it. A tap tells the rules. */
export function ProductDetailGroupBuyingInfoBar({ goodsId, groupBuyingInfo }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [rulePopupVisible, setRulePopupVisible] = useState(false)
  if (!groupBuyingInfo || !findGroupBuyingOffer({ id: String(goodsId) }, groupBuyingInfo)) return null

  const { groupBuyingNum: size, groupBuyingTime: hours, groupBuyingLimit } = groupBuyingInfo
  const title = size ? `${size}人团` : '拼团'
  const rule =
    size && hours
      ? `支付成功即开团成功，${hours}小时内有${size}人参团成功（完成支付），拼团成功`
      : '支付成功即开团成功'
  const isForNewcomers = groupBuyingLimit === GroupBuyingLimit.OnlyNew
  return (
    <View style={look.panel}>
      <Pressable role="button" onPress={() => setRulePopupVisible(true)}>
        <LinearGradient
          colors={['#f6f6f6', 'rgba(246, 246, 246, 0)']}
          start={[0, 0]}
          end={[1, 0]}
          style={look.row}
        >
          <Text style={[look.tag, { color: '#fff', borderColor: primary, backgroundColor: primary }]}>
            {title}
          </Text>
          {isForNewcomers && <Text style={[look.tag, { color: primary, borderColor: primary }]}>限新客</Text>}
          <View style={look.space} />
          <RowArrow />
        </LinearGradient>
      </Pressable>
      <BlockSheet title="优惠" visible={rulePopupVisible} onClose={() => setRulePopupVisible(false)}>
        <View style={look.rules}>
          <SheetNote title={title} text={rule} />
          {isForNewcomers && <SheetNote title="限新客" text="该商品仅限平台新客参团" />}
        </View>
      </BlockSheet>
    </View>
  )
}

const useLook = createLook(
  {
    panel: { paddingHorizontal: 32, paddingBottom: 24, backgroundColor: '#fff' },
    row: {
      minHeight: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingLeft: 20,
      borderRadius: 12,
    },
    tag: {
      overflow: 'hidden',
      paddingHorizontal: 12,
      borderWidth: 2,
      borderRadius: 6,
      fontSize: 22,
      lineHeight: 32,
    },
    space: { flex: 1 },
    rules: { minHeight: 528 },
  },
  { panel: { backgroundColor: 'transparent' } },
)
