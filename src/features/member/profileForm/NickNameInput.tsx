import { useEffect, useEffectEvent } from 'react'

import { captureException } from '@/services/errorReporter'
import { getMemberRandomNickname } from '@/services/member/passport'

import type { FieldInput } from './field'
import { TextInput } from './TextInput'

/** Proposes a name, unless the member is faster. */
export function NickNameInput(input: FieldInput<string>) {
  const propose = useEffectEvent((name: string) => {
    if (!input.value) input.onChange(name)
  })
  useEffect(() => {
    getMemberRandomNickname().then(({ data }) => propose(data.randomNickname), captureException)
  }, [])
  return <TextInput {...input} />
}
