import type { Context, Hono } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** One domain of the back end: it adds the calls that the service file of the same name makes. */
export type Domain = (mall: Hono) => void

export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly status: ContentfulStatusCode,
  ) {
    super(message)
  }
}

/** Ends the call with a refusal as the app expects it: it shows `message`, and some callers test `code`. */
export function refuse(code: number, message: string, status: ContentfulStatusCode = 400): never {
  throw new Refusal(code, message, status)
}

/** The mall that the call is for; the app names it in a header. */
export const subsiteIdOf = (context: Context) => Number(context.req.header('subsiteid')) || 1

/** A list as the app pages through it. */
export function paged<Entry>(context: Context, entries: Entry[]) {
  const page = Number(context.req.query('page')) || 1
  const perPage = Number(context.req.query('per_page')) || 10
  return {
    page,
    per_page: perPage,
    total_num: entries.length,
    total_page: Math.ceil(entries.length / perPage),
    result: entries.slice((page - 1) * perPage, page * perPage),
  }
}
