import { useEffect, useMemo } from 'react'

import { ProductPricingType } from '@/common/enums/product'
import { PartFailure } from '@/components/states/PartFailure'
import type { PageProps } from '@/design/engine/tree'
import type { ChosenGoods, ShelfSettings } from '@/design/shared/shelf/settings'
import { useBuy } from '@/design/shared/shelf/useBuy'
import { useChosenGoods } from '@/design/shared/shelf/useChosenGoods'
import { openProduct } from '@/features/goods/openProduct'
import type { GoodsBasicInfo } from '@/services/goods/shelfGoods'
import { isForAllMalls } from '@/store/currentPage'

import { ProductShelf } from './ProductShelf'
import { trackAddCart, trackDetail, trackShowGoods } from './trackProducts'

interface Props extends PageProps, ShelfSettings {
  entities?: ChosenGoods[]
  /** Goods that are sold out stay on the shelf. */
  soldout?: boolean
  showCountdownToSale?: boolean
  /** What tracking calls the block. */
  componentsTitle?: string
}

const toShelfProduct = (goods: GoodsBasicInfo) => ({
  name: goods.productName,
  pic: goods.pictureUrl,
  productType: goods.productType,
  watermarkJson: goods.watermarkJson,
  goodsMvo: goods,
})

/** Goods that the operator has chosen by hand. */
export default function Products({
  entities,
  soldout = true,
  pageType,
  componentsTitle,
  ...settings
}: Props) {
  const { data: loaded, failed, reload } = useChosenGoods(entities, isForAllMalls)
  const shown = useMemo(() => loaded?.filter(({ allSellOut }) => soldout || !allSellOut), [loaded, soldout])
  const buy = useBuy(reload)

  useEffect(() => {
    if (shown) trackShowGoods(shown)
  }, [shown])

  if (failed) return <PartFailure text="商品加载失败" onRetry={reload} />
  return (
    <ProductShelf
      settings={settings}
      goods={(shown ?? []).map(toShelfProduct)}
      onOpen={({ goodsMvo: goods }) => {
        openProduct(goods.productId, goods.id)
        trackDetail(goods, pageType, componentsTitle)
      }}
      onBuy={({ goodsMvo: goods, productType }) =>
        buy({
          goodsId: goods.id,
          productType,
          // A coupon goes to its checkout, not into the cart.
          onBought: () => productType !== ProductPricingType.VirtualCoupon && trackAddCart(goods, pageType),
        })
      }
    />
  )
}
