import axios, {
  type AxiosAdapter,
  AxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios'

import { limitTime } from '@/platform/timeLimit'

/** The plain transport. */
export const xhrAdapter: AxiosAdapter = async (config) => {
  const { timeout = 0, signal } = config
  const send = axios.getAdapter(['xhr', 'fetch'])
  if (!timeout) return send(config)
  const controller = new AbortController()
  const stop = () => controller.abort()
  const limit = limitTime(timeout, stop)
  signal?.addEventListener?.('abort', stop)
  try {
    return await send({ ...config, timeout: limit.ofSystem, signal: controller.signal })
  } catch (error) {
    const hasAnswer = error instanceof AxiosError && error.response
    if (hasAnswer || signal?.aborted || !limit.isOver()) throw error
    throw new AxiosError(`timeout of ${timeout}ms exceeded`, AxiosError.ECONNABORTED, config)
  } finally {
    limit.clear()
  }
}

/** Every caller gets an answer of its own, which the interceptors may change. */
const answerTo = (config: InternalAxiosRequestConfig) => (response: AxiosResponse) => ({
  ...response,
  config,
})

const failureOf = (config: InternalAxiosRequestConfig) => (error: unknown) => {
  if (!(error instanceof AxiosError)) throw error
  const { message, code, request, response } = error
  throw new AxiosError(message, code, config, request, response && answerTo(config)(response))
}

/**
 * Parts of a page that ask the same while the first one still waits share its request. Nothing is kept beyond that,
 * and whoever asks after a change is asked for afresh.
 */
export function cacheAdapter(transport: AxiosAdapter): AxiosAdapter {
  const pending = new Map<string, Promise<AxiosResponse>>()

  return (config) => {
    if (config.method !== 'get') return transport(config).finally(() => pending.clear())
    if (config.signal) return transport(config)

    const key = JSON.stringify([config.baseURL, config.url, config.params, config.headers, config.timeout])
    let answer = pending.get(key)
    if (!answer) {
      answer = transport(config)
      pending.set(key, answer)
      const forget = () => pending.get(key) === answer && pending.delete(key)
      answer.then(forget, forget)
    }
    return answer.then(answerTo(config), failureOf(config))
  }
}
