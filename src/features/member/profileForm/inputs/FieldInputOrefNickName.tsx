import { useEffect, useEffectEvent } from 'react'

import { captureException } from '@/services/errorReporter'
import { getMemberRandomNickname } from '@/services/member/passport'

import type { FieldInputProps } from '../field'
import { FieldRow } from '../FieldRow'
import { FieldInputText } from './FieldInputText'

/** Proposes a name, unless the member has typed one before it is there. */
export function FieldInputOrefNickName(input: FieldInputProps) {
  const { field, data, onChange, isExpandSelectionRange } = input
  const propose = useEffectEvent((name?: string | null) => {
    if (name && !data[field.name]) onChange?.(field, name, { trigger: 'onChange' })
  })
  useEffect(() => {
    getMemberRandomNickname()
      .then((answer) => propose(answer.data.randomNickname))
      .catch(captureException)
  }, [])
  const text = <FieldInputText {...input} />
  return isExpandSelectionRange ? <FieldRow field={field}>{text}</FieldRow> : text
}
