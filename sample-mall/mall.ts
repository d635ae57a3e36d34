import { type Context, Hono } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

/** One domain of the back end: it adds the calls that the service file of the same name makes. */
export type Domain = (mall: Hono) => void

/** A refusal as the app expects it: it shows `message`, and some callers test `code`. */
export const refuse = (context: Context, code: number, message: string, status: ContentfulStatusCode = 400) =>
  context.json({ code, message }, status)

/** A list as the app pages through it. */
export function paged<Entry>(context: Context, entries: Entry[]) {
  const page = Number(context.req.query('page') ?? 1)
  const perPage = Number(context.req.query('per_page') ?? 10)
  return {
    page,
    per_page: perPage,
    total_num: entries.length,
    total_page: Math.ceil(entries.length / perPage),
    result: entries.slice((page - 1) * perPage, page * perPage),
  }
}

export function createMall(domains: Domain[]) {
  const mall = new Hono()
  for (const domain of domains) domain(mall)
  mall.notFound((context) =>
    refuse(context, 404, `The sample mall has no ${context.req.method} ${context.req.path}`, 404),
  )
  mall.onError((error, context) => {
    console.error(error)
    return refuse(context, 500, '服务器开小差了', 500)
  })
  return mall
}
