import { useLoad } from '@/components/hooks/useLoad'
import { useLatest } from '@/platform/useLatest'
import { getAvailableClosestSubsite, getAvailableSubsites } from '@/session/mall/availableSubsites'
import type { Subsite } from '@/store/slices/subsite'

import { DrawerUp } from '../DrawerUp'
import { chooseText, type FieldInputProps } from '../field'
import { ChoiceCell } from './ChoiceCell'
import { PickFailure } from './PickFailure'
import { PickOne } from './PickOne'

interface PickProps {
  known: Subsite[]
  label: string
  chosenId?: number
  onConfirm: (subsite: Subsite) => void
}

/** Asks for the malls itself where the form has not got them. */
function PickSubsite({ known, label, chosenId, onConfirm }: PickProps) {
  const isAsking = known.length === 0
  const load = useLoad(isAsking && getAvailableSubsites, [], undefined, { keep: true })
  const subsites = isAsking ? (load.data ?? []) : known
  if (load.loading) return null
  if (!subsites.length) return <PickFailure onRetry={load.reload} />
  return (
    <PickOne
      label={label}
      options={subsites.map((subsite) => ({ label: subsite.subsiteName, value: subsite }))}
      defaultValue={subsites.find(({ id }) => id === chosenId)}
      onConfirm={onConfirm}
    />
  )
}

/** One of the malls that are open; the first of them until the member chooses another. */
export function FieldInputOrefSubsite({ field, data, onChange, isExpandSelectionRange }: FieldInputProps) {
  const value = data[field.name] as Subsite | undefined
  const choose = (subsite: Subsite) => onChange?.(field, subsite, { trigger: 'onChange' })
  const propose = useLatest((subsite: Subsite | undefined) => {
    if (!value && subsite) choose(subsite)
  })

  async function load() {
    const available = await getAvailableSubsites()
    propose(await getAvailableClosestSubsite(available))
    return available
  }
  const { data: known = [] } = useLoad(load, [], undefined, { keep: true })

  const open = () =>
    DrawerUp.on(
      <PickSubsite known={known} label={field.label} chosenId={value?.id} onConfirm={choose} />,
      chooseText(field),
    )

  return (
    <ChoiceCell
      field={field}
      isExpandSelectionRange={isExpandSelectionRange}
      text={value?.subsiteName}
      onOpen={open}
    />
  )
}
