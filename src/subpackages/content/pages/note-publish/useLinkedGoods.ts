import { useState } from 'react'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { getDraftGoods, getNoteGoods, getSocialIdentityTagFunctions } from '@/services/content/notePublishing'
import type { GoodsSearchItem } from '@/services/goods/search'
import { Events } from '@/store/events'

import { useChosen } from '../../components/pickers/noteChoices'
import { type EditorQuery, isDraftMode } from './loadOpening'

export const MOST_GOODS = 5
const LINKING_GOODS = 'SHARE_GOODS'

export type LinkedGoods = ReturnType<typeof useLinkedGoods>

const mayLinkGoods = async () =>
  !!(await getSocialIdentityTagFunctions()).data?.functionResources?.some(
    ({ code }) => code === LINKING_GOODS,
  )

/** The goods of the note, or those that were chosen `before`. The right to link any is asked for anew in each mall. */
export function useLinkedGoods({ mode, id }: EditorQuery, before?: GoodsSearchItem[]) {
  const mayLink = useLoad(useIsLoggedIn() && mayLinkGoods).data === true
  const stored = useLoad(
    mayLink && !!id && (async () => (await (isDraftMode(mode) ? getDraftGoods : getNoteGoods)(id)).data),
  )
  const [changed, setChanged] = useState(before)
  // Without the goods that are linked already, a submission would put an empty list in their place.
  const unionProduct = mayLink && (!id || !!stored.data)
  const goods: GoodsSearchItem[] = (unionProduct && (changed ?? stored.data)) || []

  useChosen(Events.NotePublishGoodsChange, (chosen) => {
    if (goods.some(({ goodsId }) => String(goodsId) === String(chosen.goodsId)))
      showToast({ title: '已关联该商品' })
    else if (goods.length < MOST_GOODS) setChanged([...goods, chosen])
  })

  const remove = (removed: Id) => setChanged(goods.filter(({ goodsId }) => goodsId !== removed))
  return {
    unionProduct,
    goods,
    remove,
    isChanged: changed !== undefined,
    onRetry: stored.failed ? stored.reload : undefined,
  }
}
