import { useState } from 'react'
import { Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { Stepper } from '@/components/inputs/Stepper'
import { SwipeAction } from '@/components/lists/SwipeAction'
import { createLook } from '@/components/look'
import { Toast } from '@/components/overlays/Toast'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { CombineLabel } from '@/features/goods/CombineLabel'
import {
  MemberCardLevelDiscountTag,
  MemberCardLevelDiscountTagSize,
} from '@/features/member/MemberCardLevelDiscountTag'

import { goodsFrom } from './lists/samples'
import { Sample, Section } from './Section'

const cartActions = {
  right: [
    { text: '移入收藏', style: { backgroundColor: '#ab8e66' }, onClick: () => Toast.show('已移入收藏') },
    { text: '删除', style: { backgroundColor: '#FF4731' }, onClick: () => Toast.show('已删除') },
  ],
}

export function Goods() {
  const look = useLook()
  const [count, setCount] = useState(1)
  const [grams, setGrams] = useState(1500)
  const [goods] = useState(() => goodsFrom(5, 1)[0]!)
  return (
    <Section title="商品">
      <Sample title="向左滑动">
        <View style={look.frame}>
          <SwipeAction actions={cartActions}>
            <View style={look.goods}>
              <ImagePlus src={goods.picture} alt="" style={look.picture} />
              <View style={look.texts}>
                <Text style={look.name}>
                  <CombineLabel productType={ProductPricingType.Combine} />
                  {goods.name}
                </Text>
                <MemberCardLevelDiscountTag
                  cardName="金卡"
                  cardDiscountName="专享"
                  size={MemberCardLevelDiscountTagSize.Small}
                />
                <View style={look.purchase}>
                  <Text style={look.price}>￥{goods.price * count}</Text>
                  <Stepper count={count} max={12} onChange={setCount} />
                </View>
              </View>
            </View>
          </SwipeAction>
        </View>
      </Sample>
      <Sample title="按重量、不可用">
        <Stepper
          count={grams}
          min={500}
          max={5000}
          stepper={500}
          weight={{ type: ProductPricingType.Weight, isUnit: true, quantity: grams, unit: 'kg' }}
          onChange={setGrams}
        />
        <Stepper count={2} disabled />
      </Sample>
      <Sample title="会员价">
        <MemberCardLevelDiscountTag cardName="金卡 8.5折" cardDiscountName="128.00" showPrefix />
        <MemberCardLevelDiscountTag
          cardName="黑卡"
          cardDiscountName="专享"
          cardNameBackgroundColor="#5a3a1b"
          memberDiscountBackgroundColor="#f7e7cf"
        />
        <MemberCardLevelDiscountTag cardName="银卡" hideRight />
      </Sample>
    </Section>
  )
}

const useLook = createLook({
  frame: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  goods: { flexDirection: 'row', gap: 24, padding: 16, backgroundColor: '#fafafa' },
  picture: { width: 160, height: 160, borderRadius: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 28, lineHeight: 40, color: '#333' },
  purchase: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { fontSize: 32, lineHeight: 44, fontWeight: 600, color: '#111' },
})
