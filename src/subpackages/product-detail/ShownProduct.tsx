import { type ReactNode, type RefObject, useEffect, useRef } from 'react'

import { ProductPricingType } from '@/common/enums/product'
import { isHtmlEmpty } from '@/common/pure/markup'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import type { Load } from '@/components/hooks/useLoad'
import { late } from '@/components/states/late'
import { PartFailure } from '@/components/states/PartFailure'
import { CustomerServiceButton } from '@/features/goods/CustomerServiceButton'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { ProductDetailSpecificationPopup } from '@/features/goods/selector/ProductDetailSpecificationPopup'
import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { getCartCount } from '@/session/checkout/cart'
import { checkLogin } from '@/store/selectors'
import { dispatch, useStore } from '@/store/store'

import { ProductDetailBottomButton } from './bar/ProductDetailBottomButton'
import { ProductDetailComments } from './blocks/ProductDetailComments'
import { ProductDetailRecommendation } from './blocks/ProductDetailRecommendation'
import { useOpenGroups } from './groups/useOpenGroups'
import { type Favorite, Overview } from './sections/Overview'
import { ProductDetailBottomImages } from './sections/ProductDetailBottomImages'
import { SectionScroller, type SectionScrollerRef } from './SectionScroller'
import { trackProduct } from './tracking'
import { useBuying } from './useBuying'
import type { RouteId, Shown } from './useProduct'
import { usePromotion } from './usePromotion'
import { useSharing } from './useSharing'
import { useSurroundings } from './useSurroundings'

const CouponNotes = late(async () => (await import('./sections/CouponNotes')).CouponNotes)

interface Props {
  shown: Shown
  favorite: Favorite
  subsiteCheck: RefObject<SubsiteCheck | null>
  onReload: () => unknown
  /** Turns the page to other goods. */
  onShow: (goods: RouteId) => Promise<void>
}

/** A part that could not be loaded says so in its place, and offers another try. */
const drawPart = <Data,>(
  { data, failed, reload }: Load<Data>,
  name: string,
  draw: (data: Data) => ReactNode,
) => (failed ? <PartFailure text={`${name}加载失败`} onRetry={reload} /> : data && draw(data))

export function ShownProduct({ shown, favorite, subsiteCheck, onReload, onShow }: Props) {
  const { product, goods } = shown
  const promotion = usePromotion(shown, onReload)
  const around = useSurroundings(shown)
  const openGroups = useOpenGroups(shown)
  const buying = useBuying(shown, promotion, {
    show: onShow,
    askAgain: () => Promise.all([onReload(), openGroups.reload()]),
  })
  const sharing = useSharing(shown)
  const scroller = useRef<SectionScrollerRef>(null)
  useArrival(shown, subsiteCheck)
  const { reviews, recommendations, priceArticleData } = around
  const hasDetails = !isHtmlEmpty(product.mobileDetails) || priceArticleData?.status === 1

  const sections = [
    {
      title: '商品',
      content: <Overview {...{ shown, favorite, promotion, around, openGroups, buying, sharing }} />,
    },
    {
      title: '评价',
      content:
        reviews &&
        drawPart(reviews, '评价', (review) => (
          <>
            <ProductDetailComments productId={product.id} review={review} />
            <ProductDetailDivider />
          </>
        )),
    },
    {
      title: '须知',
      content: product.type === ProductPricingType.VirtualCoupon && (
        <CouponNotes
          product={product}
          around={around}
          onJump={(title) => scroller.current?.scrollTo(title)}
        />
      ),
    },
    {
      title: '推荐',
      content: drawPart(recommendations, '推荐', (recommend) => (
        <ProductDetailRecommendation recommend={recommend} />
      )),
    },
    {
      title: '详情',
      content: hasDetails && (
        <ProductDetailBottomImages
          mobileDetails={product.mobileDetails}
          priceArticleData={priceArticleData}
        />
      ),
    },
  ]

  return (
    <>
      <SectionScroller
        ref={scroller}
        sections={sections.filter(({ content }) => content)}
        browsed={{ goodsId: goods.id, merchantId: product.merchant?.id }}
      />
      {promotion.isPresaleMissing && (
        <SafeAreaFooter>
          <PartFailure text="预售信息加载失败" onRetry={promotion.refreshPresaleActivities} />
        </SafeAreaFooter>
      )}
      {promotion.isPresaleKnown && (
        <ProductDetailBottomButton
          shown={shown}
          presaleActivity={promotion.presaleActivity}
          bizId={around.bizId}
          showDistributor={!!sharing.distributionMemberId}
          onClick={buying.openSelector}
          onGroupBuy={buying.onGroupBuy}
          onVirtualBuy={buying.onVirtualBuy}
          onPresellBuy={buying.onPresellBuy}
          onShare={sharing.shareAsDistributor}
        />
      )}
      <CustomerServiceButton
        goods={shown.goods}
        price={shown.goods.salesPrice ? `¥${shown.goods.salesPrice}` : ''}
        onOpened={() => trackProduct(shown, '在线客服')}
      />
      <ProductDetailSpecificationPopup {...buying.selector} />
    </>
  )
}

/** Whenever the member comes to the product: the cart is counted, and the goods of another mall offer the way there. */
function useArrival({ goods: { subsiteId } }: Shown, subsiteCheck: Props['subsiteCheck']) {
  const isShown = useIsPageShown()
  const mallId = useStore((state) => state.subsite.entity?.id)

  useEffect(() => {
    if (isShown && checkLogin()) void dispatch(getCartCount())
  }, [isShown, mallId])

  useEffect(() => {
    if (!isShown || !subsiteId) return
    subsiteCheck.current?.checkSubsite({
      subsiteIds: [Number(subsiteId)],
      subsiteTitle: '当前商品不适用您所在的门店',
      subsiteSubTitle: '可点击门店名称前往',
    })
  }, [isShown, subsiteId, subsiteCheck])
}
