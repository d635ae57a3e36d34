import type { ComponentType } from 'react'

import { camelToSnakeCase, toCamel } from '@/common/pure/texts'

import type { Field, FieldInputProps } from './field'
import { FieldInputArryOrefHabit } from './inputs/FieldInputArryOrefHabit'
import { FieldInputDate } from './inputs/FieldInputDate'
import { FieldInputDict } from './inputs/FieldInputDict'
import { FieldInputIdCard } from './inputs/FieldInputIdCard'
import { FieldInputOrefNickName } from './inputs/FieldInputOrefNickName'
import { FieldInputOrefRegion } from './inputs/FieldInputOrefRegion'
import { FieldInputOrefSubsite } from './inputs/FieldInputOrefSubsite'
import { FieldInputText } from './inputs/FieldInputText'

export const fieldInputMap = {
  FieldInputArryOrefHabit,
  FieldInputDate,
  FieldInputDict,
  FieldInputIdCard,
  FieldInputOrefNickName,
  FieldInputOrefRegion,
  FieldInputOrefSubsite,
  FieldInputText,
} satisfies Record<string, ComponentType<FieldInputProps>>

/** The key of a field's input. One made for the field goes before one for its name, and that before one for its type. */
export function findRealInput({ declaration, name, type, oref, isArray }: Field) {
  const kind = [isArray && 'Arry', type, type === 'oref' && oref].filter(Boolean).join('_')
  return [[declaration, name].join('_'), name, kind]
    .map((candidate) => `FieldInput${toCamel(camelToSnakeCase(candidate))}`)
    .find((key): key is keyof typeof fieldInputMap => key in fieldInputMap)
}
