import { Pressable, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BuyStyleEnum, type ShelfSettings, usualParts } from '@/design/shared/shelf/settings'
import { ControllerEnum, ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import type { ShelfBargain } from '@/services/promotions/bargain'

import { OfferCard } from '../OfferCard'
import { OfferTags } from '../timedOffers/OfferTags'
import { BargainBanner, bargainWords as words } from './BargainBanner'

export function BargainCard({ activity, settings }: { activity: ShelfBargain; settings: ShelfSettings }) {
  const { layout = Layout.Card, controller = usualParts } = settings
  const { productName, pictureUrl, watermarkJson, price, originalPrice, remainingQuantity } =
    activity.bargainGoods ?? {}
  const stock = controller.includes('stock') && remainingQuantity ? `仅剩${remainingQuantity}份` : undefined

  function open() {
    const { id, name } = activity
    if (id) void navigateToNamed(OperatorType.Navigate, { target: 'marketing.bargainActivity', id, name })
  }

  return (
    <OfferCard
      settings={settings}
      offer={{
        name: productName,
        picture: pictureUrl,
        watermarkJson,
        price,
        formerPrice: Number(originalPrice) > Number(price) ? originalPrice : undefined,
      }}
      overlay={layout === Layout.Card && <BargainBanner period={activity} />}
      tags={<OfferTags layout={layout} period={activity} words={words} stock={stock} />}
      button={controller.includes(ControllerEnum.Buy) && <BargainButton {...settings} onPress={open} />}
      onPress={open}
    />
  )
}

const shapes = {
  [BuyStyleEnum.AddIcon]: 'circle',
  [BuyStyleEnum.CarIcon]: 'square',
  [BuyStyleEnum.RadiusButton]: 'pill',
  [BuyStyleEnum.RectButton]: 'rectangle',
} as const

function BargainButton({
  buyStyle = BuyStyleEnum.CarIcon,
  card,
  onPress,
}: ShelfSettings & { onPress: () => void }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const shape = shapes[buyStyle] ?? 'rectangle'
  const backgroundColor = isSimple ? primary : card?.addToCartButton?.style?.backgroundColor || '#ff3b30'
  const isSmall = shape === 'circle' || shape === 'square'
  return (
    <Pressable
      role="button"
      hitSlop={10}
      style={[look.button, look[shape], { backgroundColor }]}
      onPress={() => onPress()}
    >
      <Text style={look.label}>{isSmall ? '砍' : card?.addToCartButton?.text || '砍价拿'}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 24 },
  square: { borderRadius: 10 },
  pill: { paddingHorizontal: 20, borderRadius: 24 },
  rectangle: { paddingHorizontal: 20 },
  label: { fontSize: 24, color: '#fff' },
})
