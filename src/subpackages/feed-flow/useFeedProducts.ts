import { useEffect, useMemo, useRef, useState } from 'react'

import { useLatest } from '@/platform/useLatest'
import { captureException } from '@/services/errorReporter'
import type { ProductCard } from '@/services/goods/productCard'
import { useStore } from '@/store/store'

import { around } from './feedPages'
import { describeListed, type FeedFlowProductState, getMapKeyByGoods, loadFeedProduct } from './feedProduct'

type ProductMap = Partial<Record<string, FeedFlowProductState>>

/** Puts the result of `work` into the record of a product, if its detail is there. */
export type ChangeProduct = (key: string, work: () => Promise<Partial<FeedFlowProductState>>) => Promise<void>

/**
 * A record for each item. Those around the one on screen are fetched ahead, each once; one that has failed is asked
 * for again at the next swipe. Prices, favourites and reservations are the member's: a login starts them anew.
 */
export function useFeedProducts(items: { item: ProductCard }[], currentIndex: number) {
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const owner = useStore((state) => [state.member.entity?.id, subsiteId].join(' '))
  const [known, setKnown] = useState<{ owner: string; productMap: ProductMap }>({ owner, productMap: {} })
  if (known.owner !== owner) setKnown({ owner, productMap: {} })
  const asked = useRef({ owner, keys: new Set<string>() })

  const write = (change: (productMap: ProductMap) => ProductMap) =>
    setKnown((last) => (last.owner === owner ? { owner, productMap: change(last.productMap) } : last))

  const preloadIfNeeded = useLatest(async (item: ProductCard) => {
    const key = getMapKeyByGoods(item)
    const { keys } = asked.current
    if (keys.has(key)) return
    keys.add(key)
    const product = await loadFeedProduct(item, subsiteId).catch(captureException)
    if (product) write((productMap) => ({ ...productMap, [key]: product }))
    else keys.delete(key)
  })

  useEffect(() => {
    if (asked.current.owner !== owner) asked.current = { owner, keys: new Set() }
    for (const { item } of around(items, currentIndex)) void preloadIfNeeded(item)
  }, [items, currentIndex, owner, preloadIfNeeded])

  const listed = useMemo(() => items.map(({ item }) => describeListed(item, subsiteId)), [items, subsiteId])
  const products = useMemo(() => listed.map((each) => known.productMap[each.key] ?? each), [listed, known])

  const change: ChangeProduct = async (key, work) => {
    const fields = await work()
    write(({ [key]: product, ...others }) => ({ ...others, [key]: product && { ...product, ...fields } }))
  }

  return { products, change }
}
