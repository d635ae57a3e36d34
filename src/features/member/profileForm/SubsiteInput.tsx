import { useEffectEvent } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { PickGroup } from '@/components/pickers/PickGroup'
import { getAvailableClosestSubsite, getAvailableSubsites } from '@/session/mall/availableSubsites'
import type { Subsite } from '@/store/slices/subsite'

import type { FieldInput } from './field'
import { PickerField } from './PickerField'

/** One of the malls that are open; the first of them until the member chooses another. */
export function SubsiteInput({ field, value, onChange }: FieldInput<Subsite>) {
  const propose = useEffectEvent((subsite: Subsite | undefined) => {
    if (!value && subsite) onChange(subsite)
  })
  const { data: subsites = [] } = useLoad(async () => {
    const available = await getAvailableSubsites()
    propose(await getAvailableClosestSubsite(available))
    return available
  })
  return (
    <PickerField
      field={field}
      text={value?.subsiteName}
      title={field.label}
      start={value?.id ?? subsites[0]?.id}
      onConfirm={(picked) => {
        const subsite = subsites.find(({ id }) => id === picked)
        if (subsite) onChange(subsite)
      }}
    >
      {(picked, pick) => (
        <PickGroup
          optionsGroup={[
            {
              value: picked,
              options: subsites.map(({ id, subsiteName }) => ({ label: subsiteName, value: id })),
              label: field.label,
            },
          ]}
          onChange={([next]) => pick(next)}
        />
      )}
    </PickerField>
  )
}
