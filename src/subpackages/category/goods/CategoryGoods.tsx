import { type ReactNode, useMemo } from 'react'

import { useAction } from '@/components/hooks/useAction'
import type { PagedRows } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { putCartsBasketsItemsQuantity } from '@/services/checkout/cart'
import type { Id } from '@/services/client'
import type { ProductCard } from '@/services/goods/productCard'
import { addItem, changeCart, removeItem } from '@/session/checkout/cart'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { dispatch, useStore } from '@/store/store'

import { CategoryProductListItem } from './CategoryProductListItem'
import { type CartEntry, getCartEntries, judgeQuantity, withRecoveredStock } from './quantityRules'

interface Props {
  list: PagedRows<ProductCard>
  header?: ReactNode
  /** Stands in for the goods until their first page is there. */
  placeholder: ReactNode
  beforeGoToDetail: () => void
}

async function addToCart(goodsId: Id, quantity: number) {
  if (checkLoginByTenant()) await dispatch(addItem({ goodsId, quantity }))
}

function sendQuantity({ place: { cartId, basketId, itemId } }: CartEntry, goodsId: Id, quantity: number) {
  const change = { cartId, basketId, itemId, goodsId: String(goodsId), quantity }
  return showLoadingWhile({ title: '加载中' }, () =>
    dispatch(changeCart(() => putCartsBasketsItemsQuantity(change), '可卖数不足')),
  )
}

/** The goods of every template: each with what the member has of it in the cart, to be changed on the spot. */
export function CategoryGoods({ list, header, placeholder, beforeGoToDetail }: Props) {
  const cart = useStore((state) => state.carts.entity)
  const entries = useMemo(() => getCartEntries(cart), [cart])
  const add = useAction(addToCart)

  function onProductQuantityChange({ goodsMvo }: ProductCard, quantity: number) {
    const entry = entries.get(Number(goodsMvo.id))
    if (!entry) return
    const verdict = judgeQuantity(goodsMvo, quantity)
    if (verdict === 'send') void sendQuantity(entry, goodsMvo.id, quantity)
    if (verdict !== 'remove') return
    list.changeRow(
      (row) => row.goodsMvo.id === goodsMvo.id,
      (row) => withRecoveredStock(row, entry.quantity),
    )
    void dispatch(removeItem(entry.place))
  }

  return (
    <PagedList
      list={list}
      header={header}
      placeholder={placeholder}
      onRefresh={undefined}
      keyOf={({ goodsMvo }) => goodsMvo.id}
      renderRow={(product) => (
        <CategoryProductListItem
          product={product}
          quantity={entries.get(Number(product.goodsMvo.id))?.quantity}
          onAddToCart={add.run}
          onChangeQuantity={onProductQuantityChange}
          beforeGoToDetail={beforeGoToDetail}
        />
      )}
    />
  )
}
