import { appRouter } from '@/platform/navigation/appRouter'
import type { Hobby } from '@/services/member/memberAccount'

import type { FieldInputProps } from '../field'
import { ChoiceCell } from './ChoiceCell'

/** What the page of habits is opened with. */
export interface HabitsRequest {
  value?: Hobby[]
  callback: (habits: Hobby[]) => void
}

/** The member's habits, which are chosen on a page of their own. */
export function FieldInputArryOrefHabit({ data, onChange, ...cell }: FieldInputProps) {
  const { field } = cell
  const value = data[field.name] as Hobby[] | undefined

  function open() {
    const record: HabitsRequest = {
      value,
      callback: (habits) => onChange?.(field, habits, { trigger: 'onChange' }),
    }
    appRouter.navigateTo({ url: '/subpackages/my-profile/pages/chioose-habits/index', record })
  }

  return <ChoiceCell {...cell} text={value?.map(({ name }) => name).join(' ')} onOpen={open} />
}
