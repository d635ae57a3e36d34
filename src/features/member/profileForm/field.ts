import type { PickOption } from '@/components/pickers/PickColumn'

/** One entry of the member's data, as forms ask for it. */
export interface Field {
  name: string
  label: string
  /** How it is given: each type has an input of its own. */
  type: 'text' | 'nickName' | 'choice' | 'date' | 'subsite' | 'region'
  required?: boolean
  /** The fewest and the most characters. */
  length?: [least: number, most: number]
  options?: PickOption<string>[]
  placeholder?: string
}

/** What the input of a field is given. */
export interface FieldInput<Value> {
  field: Field
  value?: Value
  onChange(value: Value): void
  /** The member has gone on from what was typed. */
  onBlur(): void
}
