import type { Field } from './field'

const typed: Field['type'][] = ['text', 'nickName']

/** What is wrong with the value of a field; an empty text when nothing is. */
export function validate({ type, label, required, length }: Field, value: unknown) {
  const isTyped = typed.includes(type)
  const given = typeof value === 'string' ? value.trim() : value
  if (given == null || given === '') return required ? `请${isTyped ? '输入' : '选择'}${label}` : ''
  const count = String(given).length
  if (length && (count < length[0] || count > length[1])) return `${label}应为${length[0]}到${length[1]}个字`
  return ''
}
