import { hmac } from '@noble/hashes/hmac.js'
import { sha1 } from '@noble/hashes/legacy.js'

const HOUR = 3_600_000
const LARGEST_FILE = 2 ** 40

/** The policy under which the object storage takes a file during the next hour, and its signature. */
export function computeSignature(secret: string) {
  const expiration = new Date(Date.now() + HOUR).toISOString()
  const policy = btoa(JSON.stringify({ expiration, conditions: [['content-length-range', 0, LARGEST_FILE]] }))
  const text = new TextEncoder()
  return {
    policy,
    signature: btoa(String.fromCharCode(...hmac(sha1, text.encode(secret), text.encode(policy)))),
  }
}
