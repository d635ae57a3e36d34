import { isInTime, type Timed } from '@/design/shared/useEntriesInTime'
import { getNotesIds } from '@/services/content/note'
import { getFrontGoodsBasicInfosV2 } from '@/services/goods/shelfGoods'
import { type AskedPage, isPlatformPage } from '@/store/currentPage'

import { type CarouselNoteItem, type TabEntity, toTab } from './carousel'

export type MixedEntry = CarouselNoteItem & Timed

async function loadNotes(entries: MixedEntry[], page: AskedPage) {
  const ids = entries.filter(({ type }) => type === 'content').map(({ id }) => id)
  return (ids.length > 0 && (await getNotesIds(ids.join(), page)).data) || []
}

async function loadGoods(entries: MixedEntry[], page: AskedPage) {
  const chosen = entries.flatMap(({ type, productInfo }) => (type === 'products' && productInfo) || [])
  if (chosen.length === 0) return []
  const asked = (await isPlatformPage(page))
    ? { goodsIds: chosen.map(({ goodsId }) => goodsId).join() }
    : { productIds: chosen.map(({ productId }) => productId).join() }
  return (await getFrontGoodsBasicInfosV2(asked)).data ?? []
}

/** A tab's entries in their order, without the notes and goods that are gone. What the operator has written wins. */
export async function loadMixedTab(entity: TabEntity<MixedEntry>, page: AskedPage) {
  const entries = (entity.list ?? []).filter((entry) => isInTime(entry))
  const [notes, goods] = await Promise.all([loadNotes(entries, page), loadGoods(entries, page)])

  function recordOf({ type, id, productInfo }: MixedEntry): CarouselNoteItem | undefined {
    if (type === 'content') return notes.find((note) => String(note.id) === String(id))
    if (type === 'image') return {}
    const found =
      type === 'products' && goods.find((each) => String(each.id) === String(productInfo?.goodsId))
    return found ? { id: found.id, pictureUrl: found.pictureUrl, title: found.productName } : undefined
  }

  return toTab(
    entity,
    entries.flatMap((entry) => {
      const record = recordOf(entry)
      return record ? { ...record, ...entry } : []
    }),
  )
}
