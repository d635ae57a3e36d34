import { client } from '../client'
import {
  requestCamelCaseToSnakeCaseInterceptor,
  requestPathParamsInterceptor,
  requestReplacePublicAPIInterceptor,
} from '../request/requestInterceptors'

interface Call {
  /** As in "GET /orders/5?per_page=2". */
  line: string
  body: unknown
  headers: object
}

const calls: Call[] = []
let answer: unknown

/** Stands in for the back end: answers every call with this, and tells what it was asked since. */
export function backEndAnswers(data?: unknown): Call[] {
  answer = data
  calls.length = 0
  return calls
}

for (const { resolve } of [
  requestPathParamsInterceptor,
  requestCamelCaseToSnakeCaseInterceptor,
  requestReplacePublicAPIInterceptor,
])
  client.interceptors.request.use(resolve)

client.defaults.adapter = async (config) => {
  calls.push({
    line: `${config.method?.toUpperCase()} ${client.getUri(config)}`,
    body: config.data && JSON.parse(config.data),
    headers: config.headers.toJSON(),
  })
  return { status: 200, statusText: '', headers: {}, config, data: answer }
}
