/*
 * Shows how a paged list copes with a failed request, with removed rows and with a footer of its
 * own. The loader throws once, the hook is given `requestErrorHandler`, and a later request for
 * the same page succeeds.
 */
import { useRef } from 'react'
import { Pressable } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { GoodsRow } from './GoodsRow'
import { type Goods, loadGoods } from './samples'

/**
 * The hook and the list share this one function, so they agree on which row is which.
 */
const keyOf = ({ id }: Goods) => id

/** Its second page fails once, a tap takes a row away, and the support footer ends it. */
export function ShakyList() {
  // A ref, because the next request must see the new value without a render in between. It is set
  // before the throw, otherwise page 2 would fail each time.
  const hasFailed = useRef(false)
  async function loadPage(page: number) {
    const answer = await loadGoods(page)
    if (page !== 2 || hasFailed.current) return answer
    hasFailed.current = true
    throw new Error('The network is down')
  }
  // Rows are removed by identity, `row === goods`, so the list must hand out the very objects it
  // holds.
  const list = usePagedList(loadPage, [], requestErrorHandler, { keyOf })
  return (
    <PagedList
      list={list}
      keyOf={keyOf}
      empty={null}
      renderRow={(goods) => (
        <Pressable
          role="button"
          aria-label={`移除${goods.name}`}
          onPress={() => list.removeRow((row) => row === goods)}
        >
          <GoodsRow goods={goods} />
        </Pressable>
      )}
      bottom={<VorlinSupport />}
    />
  )
}
