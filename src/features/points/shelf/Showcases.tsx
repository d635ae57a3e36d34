/*
 * Lays offers out as tiles on a `TallPanel`, each with a picture and a footer whose parts
 * `controller` switches on. The texts of prices and stock come from the shared rules, so a tile
 * decides only whether and how to show them. A tap on a tile opens the details of its offer.
 */
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { TallPanel } from '@/features/goods/card/TallPanel'
import { pxTransform } from '@/features/goods/card/VisualWrapper'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { CreditProductItem } from '@/services/points/creditShop'
import { getCurrentSubsite } from '@/store/selectors'

import { CreditControllerEnum as Part } from './creditEnums'
import { describeShowcasePrice, hasReferencePrice, isSoldOutForGood, stockTips } from './creditRules'
import { OfferPicture } from './OfferPicture'
import type { ShelfSettings } from './shelfSettings'

type Settings = Pick<ShelfSettings, 'card' | 'controller'>

/**
 * The subsite is read at the moment of the tap, so a change after drawing still counts.
 */
const onNavigateToProductDetail = ({ ruleId }: CreditProductItem) =>
  appRouter.navigateTo({
    url: pageUrl('/subpackages/credit-shop/pages/credit-shop-details/index', {
      saleRuleId: ruleId,
      subsiteId: getCurrentSubsite()?.id,
    }),
  })

/** Offers as small tiles on a large picture. */
export function Showcases({
  goods,
  style,
  ...settings
}: Settings & Pick<ShelfSettings, 'style'> & { goods: CreditProductItem[] }) {
  // The same settings give the panel its picture and radius and the tiles their radius, which goes
  // through `pxTransform` in `Tile`.
  const merch = settings.card?.merch?.style
  return (
    <TallPanel
      style={style ?? undefined}
      picture={merch ?? undefined}
      borderRadius={merch?.borderRadius ?? 0}
      gap={16}
    >
      {goods.map((good, index) => (
        <Tile key={index} good={good} {...settings} />
      ))}
    </TallPanel>
  )
}

/**
 * When the name is not among the parts shown, it becomes the alternative text of the picture, so
 * that the tile can still be told apart.
 */
function Tile({ good, card, controller }: Settings & { good: CreditProductItem }) {
  const look = useLook()
  // A missing or empty `controller` shows no part, and the footer is then left out with its
  // padding.
  const shows = (part: Part) => !!controller?.includes(part)
  // Laid over the look of name, price and stock, so a colour set here also beats the grey of a
  // sold-out name. The reference price takes it first instead, and thus keeps its own grey and
  // weight.
  const title = card?.title?.style
  // Empty when there is nothing to say, which drops the line.
  const stock = stockTips(good)
  // Drawn only where `basisPoint` is above `points`. With 200 points and 12 yuan it reads
  // "200积分+12.00元".
  const reference = describeShowcasePrice(good.basisPoint, good.basisSalesPrice)
  return (
    <Pressable
      role="link"
      style={[look.tile, { borderRadius: pxTransform(card?.merch?.style?.borderRadius) }]}
      onPress={() => onNavigateToProductDetail(good)}
    >
      <OfferPicture good={good} alt={shows(Part.Name) ? undefined : good.name} style={look.picture} />
      {!!controller?.length && (
        <View style={look.footer}>
          {shows(Part.Name) && (
            <Text numberOfLines={2} style={[look.name, isSoldOutForGood(good) && look.soldOutName, title]}>
              {good.name}
            </Text>
          )}
          <View style={[look.prices, shows(Part.Price) && shows(Part.MarketPrice) && twoPrices]}>
            {shows(Part.Price) && (
              <Text style={[look.price, title, card?.price?.style]}>
                {` ${describeShowcasePrice(good.points, good.price)}`}
              </Text>
            )}
            {shows(Part.MarketPrice) && hasReferencePrice(good) && (
              <Text aria-label={`划线价${reference}`} style={[title, look.reference]}>
                {reference}
              </Text>
            )}
          </View>
          {shows(Part.Inventory) && !!stock && <Text style={[look.stock, title]}>{stock}</Text>}
        </View>
      )}
    </Pressable>
  )
}

/**
 * Depends on the settings and not on the offer, so a tile without a reference price keeps the same
 * minimum height for its prices. As a plain object it does not pass through `createLook`.
 */
const twoPrices = { minHeight: 40 }

const useLook = createLook({
  tile: { width: 260, overflow: 'hidden', backgroundColor: '#fff' },
  picture: { width: 260, height: 260 },
  footer: { padding: 24 },
  name: { minHeight: 68, fontSize: 24, lineHeight: 32, color: '#000' },
  soldOutName: { color: '#999999' },
  prices: { paddingTop: 8 },
  price: { fontSize: 24, lineHeight: 36, color: '#ab8e66' },
  reference: {
    fontSize: 20,
    lineHeight: 32,
    fontWeight: 400,
    color: '#999',
    textDecorationLine: 'line-through',
  },
  stock: { marginTop: 8, fontSize: 20, color: '#999' },
})
