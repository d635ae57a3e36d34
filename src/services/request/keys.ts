import { camelToSnakeCase } from '@/common/pure/texts'

/**
 * Only names change their case. In a map the keys are data: numbers, letters, dates, ids with a "#", codes in
 * capitals. None of them is written like a name, so they stay.
 */
const camelCaseName = /^[a-z][a-zA-Z0-9]*$/
const snakeCaseName = /^[a-z][a-z0-9]*(_[a-z0-9]+)+$/

export const toSnakeCaseKey = (key: string) => (camelCaseName.test(key) ? camelToSnakeCase(key) : key)

const toCamelCaseKey = (key: string) =>
  snakeCaseName.test(key) ? key.replace(/_([a-z])/g, (_, letter: string) => letter.toUpperCase()) : key

const isPlain = (value: unknown): value is object => {
  if (typeof value !== 'object' || value === null) return false
  const prototype: unknown = Object.getPrototypeOf(value)
  return prototype === null || prototype === Object.prototype
}

/** Whether a body travels as JSON: forms and files do not. */
export const isJson = (value: unknown) => typeof value !== 'object' || Array.isArray(value) || isPlain(value)

/** The record with its keys turned, also those of the records and lists in it. Forms, files and texts stay. */
export function transformObjectKey<Value>(
  value: Value,
  toKey: (key: string) => string = toCamelCaseKey,
): Value {
  if (Array.isArray(value)) return value.map((entry) => transformObjectKey(entry, toKey)) as Value
  if (!isPlain(value)) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [toKey(key), transformObjectKey(entry, toKey)]),
  ) as Value
}
