import { useState } from 'react'

/** A state that takes over the given value each time that value changes. */
export function useFollowState<Value>(value: Value) {
  const [state, setState] = useState({ given: value, current: value })
  if (!Object.is(state.given, value)) setState({ given: value, current: value })
  const set = (current: Value) => setState({ given: value, current })
  return [state.current, set] as const
}
