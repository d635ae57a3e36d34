import type { MemberGender } from '@/common/enums/member'
import type { ParentRegion } from '@/services/mall/region'
import type { Hobby } from '@/services/member/memberAccount'
import type { Subsite } from '@/store/slices/subsite'

export type Rule = 'required' | 'unique' | 'idCard' | `range(${number},${number})`

/** "onChange": a text was edited or a choice confirmed. "onBlur": the member has left a text. */
export type Trigger = 'onChange' | 'onBlur'

/** One entry of the member's data, as forms ask for it. */
export interface Field {
  name: string
  type: 'text' | 'dict' | 'date' | 'oref'
  label: string
  validations?: Rule[]
  /** After what the rules run. Without it, after everything. */
  validateTrigger?: Trigger[]
  placeholder?: string
  /** The dictionary from which a "dict" field is chosen. */
  dict?: string
  /** What an "oref" field refers to. */
  oref?: 'Subsite' | 'NickName' | 'Region' | 'Habit'
  isArray?: boolean
  /** Where the field was declared. */
  declaration?: string
  readOnly?: boolean
  /** Where a picker starts while the field is empty. */
  defaultValue?: string
}

export interface Declaration {
  name: string
  label: string
  fields: Field[]
  /** What each form asks for, in the order of its rows. */
  uses: { name: string; properties: string[] }[]
}

/** What a form holds, by the names of its fields. A mall may ask for further texts. */
export interface FormValues {
  [name: string]: FieldValue
  name?: string
  gender?: MemberGender
  /** As "1990-05-21". */
  birthday?: string
  subsite?: Subsite
  nickName?: string
  shareCode?: string
  idType?: string
  /** In groups, as it is shown. */
  idCard?: string
  /** From the top level down. */
  region?: ParentRegion[]
  hobbies?: Hobby[]
}

export type FieldValue = string | Subsite | ParentRegion[] | Hobby[] | undefined

/** What the input of a field is given. It changes nothing itself: the form keeps what it is told. */
export interface FieldInputProps {
  field: Field
  data: FormValues
  onChange?: (field: Field, value: FieldValue, options: { trigger: Trigger }) => void
  onFocus: (field: Field) => void
  /** The input draws the label too, and the whole row takes the tap. */
  isExpandSelectionRange: boolean
}

export const isRequired = ({ validations }: Field) => validations?.includes('required') ?? false

export const isEmptyValue = (value: FieldValue | null) =>
  value == null || (typeof value === 'object' ? Object.keys(value).length === 0 : value === '')

/** "选择性别", but not "选择选择门店". */
export const chooseText = ({ label }: Field) => (label.startsWith('选择') ? label : `选择${label}`)
