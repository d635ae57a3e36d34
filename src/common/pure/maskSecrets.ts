const words =
  'session|open_?id|union_?id|password|pwd|captcha|token|encrypted_?data|bank_?account|bank_?no|card_?no|card_?num|id_?card|id_?num|identification_?num|temp_?param|(?:consignee|buyer|contact)_?name'

/** A name ending in "code" is that of a code by SMS, of a login or of a member's card. */
const secretName = new RegExp(`${words}|code$|^iv$`, 'i')

/** The value behind such a name in an address or another text. */
const secretInText = new RegExp(
  `((?:(?:${words})\\w{0,16}|code|\\biv)[\\\\"']*\\s*[:=/]\\s*[\\\\"']*)[^\\s\\\\"'&,;?/{}[\\]]+`,
  'gi',
)

/** An identity number holds its owner's birthday. */
const identityNumber = /\b\d{6}(?:19|20)\d{2}(?:0[1-9]|1[0-2])(?:0[1-9]|[12]\d|3[01])\d{3}[\dXx]\b/g

/** Alone or within other text, in which an encoded sign before it may end in digits. */
const mobileNumber = /(^|%(?:25)*[\da-f]{2}|\D)(?:86)?1[3-9]\d{9}(?!\d)/gi

const mask = '***'

/** Numbers stay: a `code` that is one tells what went wrong. */
const isSecret = (name: string, value: unknown) =>
  secretName.test(name) && value !== '' && (typeof value === 'string' || !/code$/i.test(name))

function maskText(text: string): string {
  if (/^[{[]/.test(text)) {
    try {
      return JSON.stringify(maskSecrets(JSON.parse(text) as unknown))
    } catch {
      // No JSON text, or a part of one.
    }
  }
  return text
    .replace(secretInText, `$1${mask}`)
    .replace(identityNumber, mask)
    .replace(mobileNumber, `$1${mask}`)
}

function masked(value: unknown, parents: unknown[]): unknown {
  if (typeof value === 'string') return maskText(value)
  if (typeof value === 'number') return maskText(String(value)) === mask ? mask : value
  if (typeof value !== 'object' || value === null) return value
  if (value instanceof Error) return masked(value.stack || String(value), parents)
  if (parents.includes(value)) return '(circular)'
  const inside = [...parents, value]
  if (Array.isArray(value)) return value.map((entry) => masked(entry, inside))
  if (Object.prototype.toString.call(value) !== '[object Object]') return String(value)
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      entry != null && isSecret(name, entry) ? mask : masked(entry, inside),
    ]),
  )
}

/**
 * A copy for reports and events in which nobody can read sessions, open ids, passwords, codes, tokens, card, identity
 * and mobile numbers, nor who gets an order, also where they stand inside a text.
 */
export const maskSecrets = <Value>(value: Value) => masked(value, []) as Value
