import type { ProductCard } from '@/services/goods/productCard'

/** A feed knows all its pages from the first answer on, and loads them in any order. */
export interface FeedPage {
  page: number
  result: ProductCard[]
  loaded: boolean
}

export interface FeedAnswer {
  page: number
  totalPage: number
  result: ProductCard[]
}

/** Where an item stands. Unlike its index in the feed, that never changes. */
export interface Place {
  page: number
  position: number
}

/** Towards the first page, or the last. Beyond either end it goes on at the other. */
export type Direction = -1 | 1

/** So many items are to be ready before and after the one on screen. */
const AHEAD = 5

export function withAnswer(pages: FeedPage[], { page, totalPage, result }: FeedAnswer): FeedPage[] {
  const all = pages.length
    ? pages
    : Array.from({ length: totalPage }, (_, index) => ({ page: index + 1, result: [], loaded: false }))
  return all.map((each) => (each.page === page ? { page, result, loaded: true } : each))
}

export const listItems = (pages: FeedPage[]) =>
  pages.flatMap(({ page, result }) => result.map((item, position) => ({ item, page, position })))

/** All other pages, the nearest first. */
export function pagesFrom(pages: FeedPage[], page: number, direction: Direction) {
  const round = [...pages.slice(page), ...pages.slice(0, page - 1)]
  return direction === 1 ? round : round.reverse()
}

/** The directions in which the neighbouring page does not hold enough of what the member will come to. */
export function findShortDirections(pages: FeedPage[], { page, position }: Place) {
  const after = (pages[page - 1]?.result.length ?? 0) - position - 1
  return ([-1, 1] as const).filter((direction) => {
    const missing = AHEAD - (direction === 1 ? after : position)
    const neighbour = pagesFrom(pages, page, direction).find(({ loaded, result }) => !loaded || result.length)
    return !!neighbour && neighbour.result.length < missing
  })
}

/** The items whose products are fetched while the one at `index` is on screen. */
export const around = <Item>(items: Item[], index: number) =>
  items.slice(Math.max(index - AHEAD, 0), index + AHEAD)
