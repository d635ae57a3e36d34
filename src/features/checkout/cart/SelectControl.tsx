import { Pressable } from 'react-native'

import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'

interface Props {
  label: string
  checked: boolean
  disabled?: boolean
  onChange?: (selected: boolean) => void
}

/** The tick at the left of a row. All of its column takes the tap. */
export function SelectControl({ label, checked, disabled = false, onChange }: Props) {
  const look = useLook()
  const isTicked = checked && !disabled
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isTicked}
      disabled={disabled}
      style={look.column}
      onPress={() => onChange?.(!checked)}
    >
      <Radio checked={isTicked} disabled={disabled} />
    </Pressable>
  )
}

const useLook = createLook({
  column: { width: 92, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 32 },
})
