import { MallActivityCustomFormType as Type } from '@/common/enums/mallActivity'

export interface MallActivityCustomFormField {
  type: Type
  title?: string | null
  /** What there is to choose from. */
  list?: string[] | null
  sequence?: string | number | null
}

/** A list where several options can be chosen. */
export type FormAnswer = string | string[]

/** By the position of their fields. */
export type FormAnswers = Partial<Record<number, FormAnswer>>

export function readCustomForm(definition?: string | null): MallActivityCustomFormField[] {
  try {
    const fields = JSON.parse(definition || '[]')
    return Array.isArray(fields) ? fields.filter(Boolean) : []
  } catch {
    return []
  }
}

export const answerTo = ({ type }: MallActivityCustomFormField, given?: FormAnswer) =>
  given ?? (type === Type.Checkbox ? [] : '')

/** A field of a kind that we cannot show asks for nothing. */
export const isFormComplete = (fields: MallActivityCustomFormField[], answers: FormAnswers) =>
  fields.every((field, index) => {
    const answer = answerTo(field, answers[index])
    return (
      !Object.values(Type).includes(field.type) || (Array.isArray(answer) ? answer : answer.trim()).length > 0
    )
  })

/** The fields go back as they came, each with its answer. */
export const writeExtension = (fields: MallActivityCustomFormField[], answers: FormAnswers) =>
  fields.length
    ? JSON.stringify(fields.map((field, index) => ({ ...field, value: answerTo(field, answers[index]) })))
    : undefined
