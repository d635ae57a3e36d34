import { OrderTypeEnum } from '@/common/enums/order'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { postFrontCartsMineBasketsItems } from '@/services/checkout/cart'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getProductsRecommendations, type RecommendedProduct } from '@/services/goods/product'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin } from '@/store/selectors'

import { SectionTitle } from '../SectionTitle'
import { HomeProducts } from './HomeProducts'

/** What a visitor wanted in the cart, until the login is done. */
let pendingGoodsId: Id | undefined

async function addToCart(goodsId: Id) {
  await postFrontCartsMineBasketsItems({ goods: { goods_id: Number(goodsId), quantity: 1 } })
  showToast({ title: '添加成功' })
}

async function onAddProductToCart({ id }: RecommendedProduct) {
  if (checkLogin()) return addToCart(id)
  pendingGoodsId = id
  navigateToLoginByTenant()
}

function loginCallback() {
  const goodsId = pendingGoodsId
  pendingGoodsId = undefined
  if (goodsId !== undefined) addToCart(goodsId).catch(() => showToast({ title: '添加失败' }))
}

const openProduct = ({ productId, id }: RecommendedProduct) =>
  appRouter.redirectTo({ url: pageUrl('/subpackages/product-detail/index', { productId, goodsId: id }) })

/** Goods that go with the order's first one. */
export function Recommendations() {
  const { productId = '', goodsId, subsiteId, orderType } = usePageQuery()
  const isWanted = productId !== '' && productId !== '0' && orderType !== OrderTypeEnum.InternalPurchase
  const request = () =>
    getProductsRecommendations({ id: productId, goodsId, subsiteId: subsiteId || undefined })
  const { data: entities } = useLoad(
    isWanted && (async () => (await showLoadingWhile({ title: '加载中' }, request)).data),
    [],
    captureException,
    { keep: true },
  )
  const add = useAction(onAddProductToCart, captureException, { rowOf: ({ id }) => id, sparesPage: true })
  useLoginReturn(loginCallback)

  if (!entities?.length) return null
  return (
    <>
      <SectionTitle>商品推荐</SectionTitle>
      <HomeProducts mode="3" entities={entities} onClick={openProduct} onAddProductToCart={add.run} />
    </>
  )
}
