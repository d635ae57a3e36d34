import { useState } from 'react'

import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getVirtualCategories, getVirtualCategoriesProducts } from '@/services/goods/virtualCategory'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { CouponGoodsCard } from './CouponGoodsCard'

const Nothing = ({ label }: { label: string }) => (
  <Empty picture={getImageUrlByGlobal('credit-eshop-orders-empty.png')} label={label} />
)

async function loadTabs() {
  const { data } = await getVirtualCategories()
  return (data ?? []).map(({ id, name }) => ({ title: name, status: Number(id) }))
}

/** The coupons that the mall sells, by category. A login on the way to a purchase leaves them as they stand. */
function VirtualProducts() {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const tabs = useLoad(loadTabs, [subsiteId], '接口错误', { keep: true })
  useLoadingIndicator(tabs.loading)
  if (tabs.failed) return <LoadFailure error={tabs.error} onRetry={tabs.reload} />
  if (!tabs.data) return null
  return tabs.data.length ? <Categories key={subsiteId} tabs={tabs.data} /> : <Nothing label="暂无商品" />
}

function Categories({ tabs }: { tabs: Awaited<ReturnType<typeof loadTabs>> }) {
  const [categoryId, setCategoryId] = useState(tabs[0]!.status)
  const products = usePagedList(
    async (page) => (await getVirtualCategoriesProducts(categoryId, page)).data,
    [categoryId],
    '接口错误',
    { keep: true },
  )
  return (
    <>
      <TopNavigationBar tabs={tabs} status={categoryId} customBackgroundEnabled onItemClick={setCategoryId} />
      <PagedList
        key={categoryId}
        list={products}
        keyOf={({ defaultGoodsId }) => defaultGoodsId}
        renderRow={(product) => <CouponGoodsCard product={product} />}
        empty={<Nothing label="该分类下暂无商品" />}
      />
    </>
  )
}

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(VirtualProducts))
