import {
  type AxiosAdapter,
  AxiosError,
  type AxiosRequestHeaders,
  type InternalAxiosRequestConfig,
} from 'axios'

import { createUnique } from '@/common/pure/unique'
import { getSystemInfoSync } from '@/platform/device/systemInfo'

import { client } from '../client'
import { isJson } from './keys'
import {
  requestCamelCaseToSnakeCaseInterceptor,
  requestEncryptedDataInterceptor,
  requestHeaderInterceptor,
  type RequestInterceptor,
  requestNetStateCheckInterceptor,
  requestPathParamsInterceptor,
  requestReplacePublicAPIInterceptor,
} from './requestInterceptors'
import {
  responseAuthrizeInterceptor,
  responseAwaitPageInterceptor,
  responseErrorMessageToastInterceptor,
  responseErrorTrackInterceptor,
  type ResponseInterceptor,
  responseSnakeCaseToCamelCaseInterceptor,
  responseTrasnformErrorMessageInterceptor,
} from './responseInterceptors'
import { installLogout } from './sessionEnd'

type Interceptor = RequestInterceptor | ResponseInterceptor

/** Each acts after those of its kind that stand before it. */
const interceptors: Interceptor[] = [
  requestHeaderInterceptor,
  requestPathParamsInterceptor,
  requestNetStateCheckInterceptor,
  requestCamelCaseToSnakeCaseInterceptor,
  requestReplacePublicAPIInterceptor,
  responseAwaitPageInterceptor,
  responseTrasnformErrorMessageInterceptor,
  responseAuthrizeInterceptor,
  responseErrorMessageToastInterceptor,
  responseSnakeCaseToCamelCaseInterceptor,
  requestEncryptedDataInterceptor,
  responseErrorTrackInterceptor,
]

/** Forms and files go as they are, and the transport names their type. */
function toBody(body: unknown, headers: AxiosRequestHeaders) {
  if (isJson(body)) return JSON.stringify(body)
  headers.delete('Content-Type')
  return body
}

/**
 * A public Wi-Fi answers every call with its own page until the member has logged in to it, and on a bad line the end of
 * a record may get lost. Both count as a missing network. Pages of other statuses come from the mall's gateway, such as
 * that of an ended session. What is neither page nor record is a text.
 */
function fromBody(this: InternalAxiosRequestConfig, body: unknown, _: unknown, status = 200) {
  if (typeof body !== 'string') return body
  try {
    return JSON.parse(body)
  } catch {
    if ((status < 400 || status === 511) && /^\s*[<{[]/.test(body))
      throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, this)
    return body
  }
}

/** What every call starts from. A logout writes a new `unique` into the client's default headers. */
export function getDefaultsConfig() {
  const { platform, version, appVersion } = getSystemInfoSync()
  return {
    config: {
      headers: {
        apiVersion: '1',
        'Accept-language': 'zh-CN',
        language: 'zh-CN',
        'Content-Type': 'application/json;charset=utf-8',
        os: platform,
        channel: platform === 'ios' ? '2' : '1',
        unique: createUnique(),
        osVersion: version,
        appVersion,
      },
      timeout: 30000,
      responseType: 'json' as const,
      transformRequest: toBody,
      transformResponse: fromBody,
    },
  }
}

export const getInitRequestOptions = () => ({ ...getDefaultsConfig().config, interceptors })

interface RequestOptions extends ReturnType<typeof getInitRequestOptions> {
  adapter: AxiosAdapter
  /** Ends the member's session, which the back end no longer knows, or whose account is frozen. */
  logoutMember: (isFrozen: boolean) => void
}

export function addInterceptor<Added extends Interceptor>(item: Added) {
  item.id =
    item.type === 'request'
      ? client.interceptors.request.use(item.resolve, item.reject)
      : client.interceptors.response.use(item.resolve, item.reject)
  return item
}

export const removeInterceptor = (kind: Interceptor['type'], id: number) =>
  client.interceptors[kind].eject(id)

/** Sets the client up, once, before the first call. */
export function initRequest({ headers, interceptors: chain, logoutMember, ...defaults }: RequestOptions) {
  Object.assign(client.defaults, defaults)
  Object.assign(client.defaults.headers.common, headers)
  installLogout(logoutMember)
  for (const interceptor of chain) addInterceptor(interceptor)
}
