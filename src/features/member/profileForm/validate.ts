import {
  chooseText,
  type Field,
  type FormValues,
  isEmptyValue,
  isRequired,
  type Rule,
  type Trigger,
} from './field'
import { IDENTITY, isIdentityNumber, withoutBlanks } from './identityNumber'

const isTyped = ({ type, oref }: Field) => type === 'text' || oref === 'NickName'

/** Only the server knows what is "unique", and tells when the form is saved: see `refuse` of `useProfileForm`. */
function check(rule: Rule, text: string, { label }: Field, { idType }: FormValues) {
  if (rule === 'idCard') {
    const isRight = (idType || IDENTITY) !== IDENTITY || isIdentityNumber(withoutBlanks(text))
    return isRight ? '' : `请输入正确的${label}`
  }
  const range = /^range\((\d+),(\d+)\)$/.exec(rule)
  if (!range) return ''
  const [, least = '', most = ''] = range
  const { length } = Array.from(text)
  return length < Number(least) || length > Number(most) ? `${label}应为${least}到${most}个字` : ''
}

/** What is wrong with the value of a field; an empty text when nothing is. A missing value is told at any trigger. */
export async function validate(
  field: Field,
  data: FormValues,
  trigger: Trigger | 'onChangeAndBlur' = 'onChangeAndBlur',
) {
  const { name, label, validations = [], validateTrigger } = field
  const given = data[name]
  const value = typeof given === 'string' ? given.trim() : given
  if (isEmptyValue(value)) {
    if (!isRequired(field)) return ''
    return isTyped(field) ? `请输入${label}` : `请${chooseText(field)}`
  }
  const isDue = trigger === 'onChangeAndBlur' || (validateTrigger?.includes(trigger) ?? true)
  if (!isDue || typeof value !== 'string') return ''
  return validations.map((rule) => check(rule, value, field, data)).find(Boolean) ?? ''
}
