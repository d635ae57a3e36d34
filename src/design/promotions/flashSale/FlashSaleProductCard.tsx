import { type ShelfSettings, toCartMode, usualParts } from '@/design/shared/shelf/settings'
import { useBuy } from '@/design/shared/shelf/useBuy'
import { ControllerEnum, ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'
import { CartButton } from '@/features/goods/card/CartButton'
import { getCartSize } from '@/features/goods/card/ProductList'
import { openProduct } from '@/features/goods/openProduct'
import type { FlashSaleGoods } from '@/services/promotions/flashSaleShelf'

import { OfferCard } from '../OfferCard'
import { OfferBanner } from '../timedOffers/OfferBanner'
import { OfferTags } from '../timedOffers/OfferTags'

const words = { tag: '秒杀', banner: '距秒杀', beforeStart: '还有', beforeEnd: '还剩' }
const pictures = { classic: 'flash_sale_shelf_banner.png', title: 'flash_sale_shelf_title.png' }

export function FlashSaleProductCard({
  goods,
  settings,
  askAgain,
}: {
  goods: FlashSaleGoods
  settings: ShelfSettings
  askAgain: () => unknown
}) {
  const { layout = Layout.Card, controller = usualParts, card, buyStyle } = settings
  const { goodsId, name, productType, limitPrice, marketPrice } = goods
  const buy = useBuy(askAgain)
  return (
    <OfferCard
      settings={settings}
      offer={{
        name,
        productType,
        picture: goods.pic,
        watermarkJson: goods.watermarkJson,
        price: limitPrice,
        formerPrice: Number(marketPrice) >= Number(limitPrice) ? marketPrice : undefined,
      }}
      overlay={layout === Layout.Card && <OfferBanner period={goods} words={words} pictures={pictures} />}
      tags={<OfferTags layout={layout} period={goods} words={words} />}
      button={
        controller.includes(ControllerEnum.Buy) && (
          <CartButton
            mode={toCartMode(buyStyle)}
            size={getCartSize(layout)}
            text={card?.addToCartButton?.text || undefined}
            color={card?.addToCartButton?.style?.backgroundColor || undefined}
            label={`购买${name ?? ''}`}
            onClick={() => buy({ goodsId, productType })}
          />
        )
      }
      onPress={() => openProduct(goods.productId || goods.id, goodsId)}
    />
  )
}
