import { PageType } from '@/common/enums/page'
import { getTrackedMallName, trackCartAdd } from '@/design/shared/shelf/trackCartAdd'
import type { GoodsBasicInfo } from '@/services/goods/shelfGoods'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

type Tracked = Partial<Pick<GoodsBasicInfo, 'id' | 'productName' | 'name' | 'priceInfo' | 'merchantInfo'>>

const identify = ({ id, productName }: Tracked) => ({
  goodsCode: String(id ?? ''),
  goodsName: productName ?? '',
})

const trackPlatformTap = (indexpageType: string, goods: Tracked) =>
  Sensors.track(SensorsEvent.GoodsIndexpageClick, { indexpageType, ...identify(goods) })

export function trackAddCart(goods: Tracked, pageType?: PageType) {
  trackCartAdd({
    ...identify(goods),
    priceName: goods.priceInfo?.executePrice?.name,
    shopName: goods.merchantInfo?.name ?? '',
  })
  if (pageType === PageType.Platform) trackPlatformTap('加入购物车', goods)
}

/** The reports count every such shelf as one of a topic page, wherever it stands. */
export const trackShowGoods = (goods: Tracked[]) =>
  Sensors.track('goods_show', {
    goodsCode: goods.map(({ id }) => id ?? ''),
    goodsName: goods.map(({ productName }) => productName ?? ''),
    goodsBrand: goods.map(({ merchantInfo }) => merchantInfo?.name ?? ''),
    goodsShowPagetype: '专题活动页',
    goodsShowFunc: '',
    pageName: '专题活动页',
  })

function trackHomeTap(goods: Tracked, multiFuncName: string) {
  const goodsName = goods.productName || goods.name || ''
  Sensors.track(SensorsEvent.HomepageFuncClick, {
    userOrgname: getTrackedMallName(),
    homepageFuncType: '点击商品',
    ...identify(goods),
    goodsName,
    multiFuncName,
  })
  if (!multiFuncName) return
  Sensors.track(SensorsEvent.HomepageMultiClick, {
    userOrgname: getTrackedMallName() || describeSubsite().name,
    multiEventClickName: goodsName,
    multiFuncName,
  })
}

export function trackDetail(goods: Tracked, pageType?: PageType, componentsTitle = '') {
  if (pageType === PageType.Home) trackHomeTap(goods, componentsTitle)
  else if (pageType === PageType.Platform) trackPlatformTap('点击商品', goods)
  else if (pageType === PageType.Topic)
    Sensors.track(SensorsEvent.ActivitiesFuncClick, {
      ...identify(goods),
      userOrgname: getTrackedMallName(),
      activitiesFuncType: '点击商品',
    })
}
