import { useState } from 'react'
import { Text, View } from 'react-native'

import { ValidStatus } from '@/common/enums/order'
import { ActivityTagCode, ProductPricingType } from '@/common/enums/product'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { CardPriceTag } from '@/features/checkout/CardPriceTag'
import { CombineController } from '@/features/goods/CombineController'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { CheckoutItem } from '@/store/records/checkout'
import type { CardLevelTag, CombineItem, RowGoods } from '@/store/records/goods'

import { isPaidWithPoints } from '../checkoutFacts'
import { CheckoutPrice } from '../CheckoutPrice'
import { describeSpecification, describeUnitPrice, getShippingDates } from './basketTexts'
import { useGoodsLook } from './goodsLook'

interface Props {
  basketItem: CheckoutItem
  memberCardLevel?: CardLevelTag | null
}

export function MyCheckoutGoodsItem({ basketItem: item, memberCardLevel }: Props) {
  const goodsLook = useGoodsLook()
  const look = useLook()
  const [isExpand, setExpand] = useState(false)
  const { goods } = item
  const specification = describeSpecification(goods)
  const isInvalid = item.status === ValidStatus.Invalid
  return (
    <>
      <View style={[goodsLook.row, isInvalid && look.invalid]}>
        <RNProductWatermark
          pictureUrl={item.thumbUrl}
          watermarkConfig={goods.watermarkJson}
          style={goodsLook.picture}
        />
        <View style={goodsLook.content}>
          <View style={goodsLook.titleLine}>
            <Text numberOfLines={2} style={goodsLook.name}>
              <CombineLabel productType={goods.type ?? undefined} />
              {goods.name}
            </Text>
            {goods.type === ProductPricingType.Combine && (
              <CombineController isExpand={isExpand} onClick={() => setExpand(!isExpand)} />
            )}
          </View>
          {specification !== '' && (
            <Text numberOfLines={1} style={goodsLook.note}>
              {specification}
            </Text>
          )}
          <View style={goodsLook.priceLine}>
            <CheckoutPrice
              amount={item.amount}
              points={isPaidWithPoints(item) ? (item.pointAmount ?? 0) : undefined}
            />
            <Text style={goodsLook.note}>{describeUnitPrice(item)}</Text>
          </View>
          {!!item.discount && memberCardLevel && <CardPriceTag level={memberCardLevel} />}
          <ActivityTags goods={goods} />
        </View>
      </View>
      {isExpand && <Parts parts={goods.combineItems ?? []} />}
      {isInvalid && !!item.invalidMessage && <Text style={look.reason}>{item.invalidMessage}</Text>}
    </>
  )
}

function ActivityTags({ goods }: { goods: RowGoods }) {
  const look = useLook()
  const { accent: color } = useThemeTones()
  if (!goods.goodsTags?.length) return null
  return (
    <View style={look.tags}>
      {drawRows(
        goods.goodsTags.filter(({ code, description }) => code !== ActivityTagCode.Bargain && description),
        ({ code, description }) => (
          <Text key={code} style={[look.tag, { color, backgroundColor: hexToRgba(color, 0.1) }]}>
            {description}
          </Text>
        ),
      )}
      {getShippingDates(goods).map((text) => (
        <Text key={text} style={look.shipping}>
          {text}
        </Text>
      ))}
    </View>
  )
}

function Parts({ parts }: { parts: CombineItem[] }) {
  const goodsLook = useGoodsLook()
  const look = useLook()
  return (
    <View style={look.parts}>
      {drawRows(parts, ({ id, pictureUrl, name, styleName, quantity }) => (
        <View key={id} style={look.part}>
          <Cover src={pictureUrl} style={look.partPicture} />
          <View style={goodsLook.content}>
            <Text numberOfLines={2} style={look.partName}>
              {name}
            </Text>
            {!!styleName && <Text style={goodsLook.note}>{styleName}</Text>}
          </View>
          <Text style={goodsLook.note}>x{quantity}</Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    invalid: { opacity: 0.45 },
    reason: { marginBottom: 24, fontSize: 24, color: '#ff3b30' },
    tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
    tag: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 6, overflow: 'hidden', fontSize: 20 },
    shipping: { fontSize: 22, color: '#666' },
    parts: { marginBottom: 24, padding: 20, gap: 20, borderRadius: 12, backgroundColor: '#f8f8f8' },
    part: { flexDirection: 'row', alignItems: 'center', gap: 20 },
    partPicture: { width: 96, height: 96, borderRadius: 8 },
    partName: { fontSize: 26, color: '#333' },
  },
  { parts: { backgroundColor: 'transparent' } },
)
