import { type Params, splitUrl } from '@/platform/navigation/url'

type QueryValue = string | number | boolean | null | undefined

/** The query of a page address. Values go in as they are: encode an address, JSON or free text first. */
export const searchStringify = (query: object) =>
  Object.entries(query as Record<string, QueryValue>)
    .flatMap(([name, value]) => (value == null ? [] : `${name}=${value}`))
    .join('&')

/** Reads a query, with or without its "?" or the path before it. Values come out as they were written. */
export const searchParse = (text: string): Params => splitUrl(`?${text.replace(/^[^?=]*\?/, '')}`).params

/** The query as the router gives it to a page. */
export const searchWebParse = searchParse

/** Reads the text of a mini-program code, or the address in a scanned one, once it is decoded. */
export const formatUrlParams = searchParse
