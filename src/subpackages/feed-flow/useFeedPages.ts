import { useEffect, useMemo, useRef, useState } from 'react'

import { FeedFlowSource } from '@/common/enums/page'
import { useLoad } from '@/components/hooks/useLoad'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useLatest } from '@/platform/useLatest'
import { captureException } from '@/services/errorReporter'
import { getCRPFrontProducts } from '@/services/goods/search'
import { useStore } from '@/store/store'

import {
  type Direction,
  type FeedAnswer,
  findShortDirections,
  listItems,
  pagesFrom,
  type Place,
  withAnswer,
} from './feedPages'

const PER_PAGE = 12

/** The goods of the feed, and which of them is on screen. A login on the way to a purchase changes neither. */
export function useFeedPages() {
  const { source, virtualCategoryIds, initProductId, initGoodsId, ...query } =
    usePageQuery<'/subpackages/feed-flow/index'>()
  const subsiteId = useStore((state) => state.subsite.entity?.id)

  async function loadList(page: number, perPage: number): Promise<FeedAnswer & { perPage: number }> {
    if (source !== FeedFlowSource.VirtualCategoryProduct)
      return { page: 1, perPage, totalPage: 0, result: [] }
    const subSiteId = String(subsiteId ?? '')
    const { data } = await getCRPFrontProducts({ virtualCategoryIds, subSiteId, page, perPage })
    return {
      page: data.page ?? page,
      perPage: data.perPage ?? perPage,
      totalPage: data.totalPage ?? page,
      result: data.result.filter(({ pic }) => pic),
    }
  }

  async function initList() {
    const first = await loadList(Number(query.page) || 1, Number(query.perPage) || PER_PAGE)
    const { page, perPage } = first
    const pages = (page > 1 ? [first, await loadList(page - 1, perPage)] : [first]).reduce(withAnswer, [])
    const items = listItems(pages)
    const named = items.find(
      ({ item }) => item.id === initProductId && String(item.goodsMvo.id) === initGoodsId,
    )
    const start: Place | undefined = named ?? items[0]
    return { pages, perPage, start }
  }

  const feed = useLoad(initList, [subsiteId], captureException, { keep: true })
  const { pages, perPage = PER_PAGE, start } = feed.data ?? {}
  const items = useMemo(() => listItems(pages ?? []), [pages])

  // `start` is made once for each list, and so tells what is left over from the list of another mall.
  const [reached, setReached] = useState<{ start?: Place; place: Place }>()
  const place = reached && reached.start === start ? reached.place : start
  const asked = useRef(new WeakMap<Place, Set<number>>())

  /** Loads the nearest page that is missing, and goes on past those that come back empty. */
  const loadTowards = useLatest(async (from: number, direction: Direction) => {
    if (!pages || !start) return
    const underWayOrDone = asked.current.get(start) ?? new Set()
    asked.current.set(start, underWayOrDone)
    for (const { page } of pagesFrom(pages, from, direction).filter(({ loaded }) => !loaded)) {
      if (underWayOrDone.has(page)) return
      underWayOrDone.add(page)
      try {
        const answer = await loadList(page, perPage)
        feed.update((last) =>
          last.start === start ? { ...last, pages: withAnswer(last.pages, answer) } : last,
        )
        if (answer.result.length) return
      } catch (error) {
        underWayOrDone.delete(page)
        return captureException(error)
      }
    }
  })

  const preload = useLatest((at: Place) =>
    findShortDirections(pages ?? [], at).forEach((direction) => void loadTowards(at.page, direction)),
  )
  useEffect(() => {
    if (place) preload(place)
  }, [place, preload])

  return {
    feed,
    items,
    currentIndex: items.findIndex(
      ({ page, position }) => page === place?.page && position === place.position,
    ),
    onSwiperChange: (next: Place) => setReached({ start, place: next }),
  }
}
