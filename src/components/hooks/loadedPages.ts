import { readKey } from '../lists/readKey'

interface Page<Row> {
  result?: Row[] | null
  totalPage?: number | null
  totalNum?: number | null
  /** Where it is given, it alone decides whether the list ends. */
  hasMore?: boolean | null
}

export type PageAnswer<Row> = Page<Row> | Row[] | null | undefined

export interface PagingRules<Row> {
  /** The list goes on after a page with so many rows, also where `totalPage` says that it ends. */
  perPage?: number
  /**
   * Rows slide from page to page when the server's list grows or shrinks. With their keys none comes twice, and those
   * that slid up after a `removeRow` are fetched too.
   */
  keyOf?: (row: Row) => string | number
}

/** What has come of a list so far. */
export interface Pages<Row> {
  /** A new one at each start from the first page. */
  run: symbol
  rows: Row[]
  page: number
  pageSize: number
  hasMore: boolean
  totalNum?: number
  isContinuing: boolean
  /** The keys of all rows that have come, also of removed ones. */
  known: ReadonlySet<string | number>
  /** By how many rows the server's pages have slid since the last one came. */
  removed: number
}

export const noPages = <Row>(): Pages<Row> => ({
  run: Symbol('run'),
  rows: [],
  page: 0,
  pageSize: 1,
  hasMore: false,
  isContinuing: false,
  known: new Set(),
  removed: 0,
})

export function withPage<Row>(
  pages: Pages<Row>,
  page: number,
  answer: PageAnswer<Row>,
  { perPage, keyOf }: PagingRules<Row>,
): Pages<Row> {
  const told: Page<Row> = Array.isArray(answer) ? { result: answer } : (answer ?? {})
  const rows = told.result ?? []
  const known = new Set(pages.known)
  const isNew = (row: Row) => {
    // Whoever reads the rows relies on them.
    if (row == null) return false
    const key = keyOf && readKey(keyOf, row)
    return key === undefined || (!known.has(key) && Boolean(known.add(key)))
  }
  return {
    ...pages,
    rows: [...pages.rows, ...rows.filter(isNew)],
    page,
    pageSize: Math.max(pages.pageSize, rows.length),
    hasMore: told.hasMore ?? (page < (told.totalPage ?? 0) || (!!perPage && rows.length >= perPage)),
    totalNum: told.totalNum ?? pages.totalNum,
    known,
  }
}

export function withoutRows<Row>(
  pages: Pages<Row>,
  which: (row: Row) => boolean,
  { keyOf }: PagingRules<Row>,
): Pages<Row> {
  const rows = pages.rows.filter((row) => !which(row))
  const gone = pages.rows.length - rows.length
  return {
    ...pages,
    rows,
    totalNum: pages.totalNum && pages.totalNum - gone,
    removed: keyOf ? pages.removed + gone : 0,
  }
}

/** The page on which the first row that has not come yet stands by now. */
export const firstDue = ({ page, pageSize, removed }: Pages<unknown>) =>
  Math.max(page + 1 - Math.ceil(removed / pageSize), 1)
