import type { PageInstance } from '@/platform/navigation/router'
import { decodeOnce } from '@/platform/navigation/url'
import type { LoginProof, OpenCardLogin } from '@/session/login/loginReturn'

/** The login that led here, if one did. What proves it is lost when a browser loads the page anew. */
export function getPreData({ params, record }: PageInstance) {
  try {
    const login = JSON.parse(decodeOnce(params.tempParam ?? '')) as Partial<OpenCardLogin> | null
    if (!login?.mobile) return undefined
    return { ...login, mobile: login.mobile, ...(record as LoginProof | undefined) }
  } catch {
    return undefined
  }
}
