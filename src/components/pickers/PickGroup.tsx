import { View } from 'react-native'

import { useLoad } from '../hooks/useLoad'
import { createLook } from '../look'
import { LoadFailure } from '../states/LoadFailure'
import type { PickOption } from './PickColumn'

interface PickColumnDescription<Value> {
  value?: Value
  options: PickOption<Value>[]
  key?: string
  /** What a screen reader calls the column. */
  label?: string
}

interface Props<Value> {
  optionsGroup: PickColumnDescription<Value>[]
  /** Told the values of all columns. */
  onChange?: (values: (Value | undefined)[]) => void
  /** In points, for wheels that are as high on every screen. */
  height?: number
}

/** Wheels side by side; the lines frame the rows that are picked. */
export function PickGroup<Value>({ optionsGroup, onChange, height }: Props<Value>) {
  const look = useLook()
  const group = [look.group, height !== undefined && { height, marginBottom: 0 }]
  // What moves the wheels weighs more than any page, and no page should wait for it.
  const wheel = useLoad(() => import('./PickColumn'), [], undefined, { keep: true })
  if (wheel.failed) return <LoadFailure error={wheel.error} onRetry={wheel.reload} />
  if (!wheel.data) return <View style={group} />

  const { PickColumn } = wheel.data
  const values = optionsGroup.map(({ value }) => value)
  return (
    <View style={group}>
      <View style={look.window} />
      {optionsGroup.map(({ key, ...column }, index) => (
        <PickColumn
          key={key ?? index}
          {...column}
          height={height}
          onChange={(value) => onChange?.(values.map((other, place) => (place === index ? value : other)))}
        />
      ))}
    </View>
  )
}

const useLook = createLook({
  group: { width: '100%', height: 350, marginBottom: 60, flexDirection: 'row', justifyContent: 'center' },
  window: {
    position: 'absolute',
    top: '50%',
    marginTop: -50,
    width: 574,
    height: 100,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
    pointerEvents: 'none',
  },
})
