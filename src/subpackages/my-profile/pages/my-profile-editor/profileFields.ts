import { type Field, type FormValues, isEmptyValue } from '@/features/member/profileForm/field'
import { Resource } from '@/features/member/profileForm/Resource'
import type { MemberProfileItem } from '@/services/member/memberAccount'

const ACCOUNT = 'AccountInfo'

/** The field that an item of the mall asks for. One that the app does not know is a text. */
export function formatData({ code, name, required, defaultValue }: MemberProfileItem): Field {
  const field: Field = Resource.hasField(ACCOUNT, code)
    ? Resource.getField(ACCOUNT, code)
    : { declaration: ACCOUNT, name: code, type: 'text', label: name || code }
  const declared = field.validations ?? []
  const others = declared.filter((rule) => rule !== 'required')
  return {
    ...field,
    validations: (required ?? declared.includes('required')) ? [...others, 'required'] : others,
    defaultValue: defaultValue || undefined,
  }
}

/** The fields that the mall asks for, each once. A mall that has set up none asks for the usual ones. */
export function profileFields(items: MemberProfileItem[]): Field[] {
  const used = items
    .filter((item) => item.used && item.code)
    .sort((one, other) => one.sequence - other.sequence)
  if (!used.length) return Resource.getFields(ACCOUNT, 'completeInfo')
  const itemOf = (code: string) => used.find((item) => item.code === code)

  const rows = used.flatMap((item) => {
    const { code } = item
    if (item !== itemOf(code) || code === 'regSubsiteName' || (code === 'idCard' && itemOf('idType')))
      return []
    if (code !== 'idType') return [item]
    // The number always follows the kind of document.
    return [
      item,
      { ...item, code: 'idCard', required: item.required || itemOf('idCard')?.required, defaultValue: null },
    ]
  })
  return [...rows.map(formatData), Resource.getField(ACCOUNT, 'regSubsiteName')]
}

/** What the member has told once cannot be changed. */
export const lockFilled = (fields: Field[], values: FormValues): Field[] =>
  fields.map((field) => ({
    ...field,
    readOnly: field.name === 'regSubsiteName' || !isEmptyValue(values[field.name]),
  }))
