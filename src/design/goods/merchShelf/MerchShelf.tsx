import { PageType } from '@/common/enums/page'
import type { AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { PartFailure } from '@/components/states/PartFailure'
import type { PageProps } from '@/design/engine/tree'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { MoreTile } from '@/design/shared/shelf/MoreTile'
import { type ChosenGoods, usualParts } from '@/design/shared/shelf/settings'
import { getTrackedMallName, trackCartAdd } from '@/design/shared/shelf/trackCartAdd'
import { useBuy } from '@/design/shared/shelf/useBuy'
import { useChosenGoods } from '@/design/shared/shelf/useChosenGoods'
import { CartModeEnum } from '@/features/goods/card/cardEnums'
import { type PanelPicture, TallPanel } from '@/features/goods/card/TallPanel'
import { openProduct } from '@/features/goods/openProduct'
import { scaled, useWindow } from '@/platform/window'
import type { GoodsBasicInfo } from '@/services/goods/shelfGoods'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { isPlatformPage } from '@/store/currentPage'

import { MerchItem, type PriceStyles } from './MerchItem'

enum ShelfMode {
  Product,
  Other,
}

export enum SwitchEnum {
  On = 'on',
  Off = 'off',
}

/** Lengths are design pixels. */
interface Merch extends PriceStyles {
  entities?: ChosenGoods[]
  /** Whether a tile at the end follows `operator`. */
  switch?: SwitchEnum
  operator?: DesignedLink
  backgroundImage?: string
  padding?: number
  /** The corners are those of the tiles. */
  style?: PanelPicture & { borderRadius?: number }
}

interface Props extends PageProps {
  mode?: ShelfMode
  merch?: Merch
  controller?: string[]
  buyStyle?: CartModeEnum.CartIcon | CartModeEnum.AddIcon
  marginImage?: number
  style?: AreaStyle
}

function trackOpen({ id, productName }: GoodsBasicInfo, pageType?: PageType) {
  const goods = {
    userOrgname: getTrackedMallName(),
    goodsCode: String(id ?? ''),
    goodsName: productName ?? '',
  }
  if (pageType === PageType.Home)
    Sensors.track(SensorsEvent.HomepageFuncClick, { ...goods, homepageFuncType: '点击商品' })
  else if (pageType === PageType.Topic)
    Sensors.track(SensorsEvent.ActivitiesFuncClick, {
      ...goods,
      activitiesName: '',
      activitiesFuncType: '点击商品',
    })
}

/** Hand-picked goods that scroll over a tall picture. */
export default function MerchShelf({
  mode = ShelfMode.Product,
  merch = {},
  controller = usualParts,
  buyStyle = CartModeEnum.CartIcon,
  marginImage = 10,
  style,
  pageType,
}: Props) {
  const look = useLook()
  const { width } = useWindow()
  const chosen = useChosenGoods(merch.entities, isPlatformPage)
  const buy = useBuy(chosen.reload)
  if (mode !== ShelfMode.Product) return null
  if (chosen.failed) return <PartFailure text="商品加载失败" onRetry={chosen.reload} />

  function open(goods: GoodsBasicInfo) {
    openProduct(goods.productId, goods.id)
    trackOpen(goods, pageType)
  }

  const addToCart = ({ id, productName, productType }: GoodsBasicInfo) =>
    buy({
      goodsId: Number(id),
      productType,
      onStart: () =>
        trackCartAdd({ goodsCode: id, goodsName: productName ?? '', shopName: getTrackedMallName() }),
    })

  const corners = { borderRadius: scaled(merch.style?.borderRadius || 0, width) }
  return (
    <TallPanel
      style={style}
      sidePadding={merch.padding}
      picture={{ ...merch.style, backgroundImage: merch.style?.backgroundImage || merch.backgroundImage }}
      borderRadius={Number(style?.borderRadius ?? 16)}
      gap={marginImage}
    >
      {drawRows(chosen.data, (goods, index) => (
        <MerchItem
          key={index}
          goods={goods}
          controller={controller}
          priceStyles={merch}
          cartMode={buyStyle}
          style={corners}
          onOpen={() => open(goods)}
          onBuy={() => addToCart(goods)}
        />
      ))}
      {merch.operator && merch.switch === SwitchEnum.On && (
        <MoreTile
          isWide
          text="发现更多"
          style={[look.more, corners]}
          onPress={() => followLink(merch.operator)}
        />
      )}
    </TallPanel>
  )
}

const useLook = createLook({ more: { flexGrow: 0, width: 180 } })
