import { useEffect, useRef, useState } from 'react'

import { asyncGate } from '@/common/pure/asyncGate'
import { useLatest } from '@/platform/useLatest'

import type { Field, FieldValue, FormValues, Trigger } from './field'
import { validate } from './validate'

interface Options {
  /** Those of the first drawing count, as do the values. */
  fields: Field[]
  values?: FormValues
  /** The values that follow from a change. They are validated anew, and lose their messages. */
  follow?: (changed: Field, data: FormValues) => FormValues
}

export type ProfileFormState = ReturnType<typeof useProfileForm>

/** The kind of document counts as chosen where the mall proposes one. Other defaults only tell a picker where to start. */
function withDefaults(fields: Field[], values: FormValues): FormValues {
  const proposed = fields.find(({ name }) => name === 'idType')?.defaultValue
  return proposed && !values.idType ? { ...values, idType: proposed } : values
}

/** The values of a form and what is wrong with them. A field shows its fault only after a first change. */
export function useProfileForm({ fields: givenFields, values = {}, follow }: Options) {
  const [fields] = useState(givenFields)
  const [data, setData] = useState(() => withDefaults(fields, values))
  /** Two fields can propose their values between two drawings. */
  const latest = useRef(data)
  const [results, setResults] = useState<Partial<Record<string, string>>>({})
  const [visited, setVisited] = useState<Partial<Record<string, boolean>>>({})
  const [refusal, setRefusal] = useState<{ name: string; value: FieldValue; message: string }>()
  const editable = fields.filter(({ readOnly }) => !readOnly)

  const check = useLatest((field: Field, trigger?: Trigger) =>
    asyncGate.asyncLast(async () => {
      const result = await validate(field, latest.current, trigger)
      setResults((before) => ({ ...before, [field.name]: result }))
    }, field),
  )

  useEffect(() => {
    for (const field of fields) if (!field.readOnly) void check(field)
  }, [fields, check])

  const change = useLatest((field: Field, value: FieldValue, { trigger }: { trigger: Trigger }) => {
    if (field.readOnly) return
    const changed = { ...latest.current, [field.name]: value }
    const followed = follow?.(field, changed) ?? {}
    latest.current = { ...changed, ...followed }
    setData(latest.current)
    const quiet = Object.fromEntries(Object.keys(followed).map((name) => [name, false]))
    setVisited((before) => ({ ...before, ...quiet, [field.name]: true }))
    void check(field, trigger)
    for (const other of editable) if (other.name in followed) void check(other)
  })

  const resultOf = (name: string) =>
    refusal?.name === name && refusal.value === data[name] ? refusal.message : results[name]

  return {
    fields,
    data,
    change,
    messages: Object.fromEntries(editable.map(({ name }) => [name, visited[name] ? resultOf(name) : ''])),
    /** There is something to save, and all of it is valid. */
    isValid: editable.length > 0 && editable.every(({ name }) => resultOf(name) === ''),
    /** Every field says what is wrong with it. */
    validateAll: () => setVisited(Object.fromEntries(editable.map(({ name }) => [name, true]))),
    /** Where the server's refusal names a field that must be unique, that field shows it while it holds this value. */
    refuse(message: string) {
      const field = editable.find(
        ({ label, validations }) => validations?.includes('unique') && message.includes(label),
      )
      if (!field) return
      setRefusal({ name: field.name, value: data[field.name], message })
      setVisited((before) => ({ ...before, [field.name]: true }))
    },
  }
}
