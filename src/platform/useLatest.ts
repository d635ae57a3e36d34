import { useInsertionEffect, useRef, useState } from 'react'

/**
 * One function for the component's whole life, which calls that of the latest drawing. Unlike `useEffectEvent` it may
 * be handed on and be a tap handler, and it does not keep its first closure in a component made with `memo`.
 */
export function useLatest<Values extends unknown[], Result>(handler: (...values: Values) => Result) {
  const latest = useRef(handler)
  useInsertionEffect(() => {
    latest.current = handler
  })
  const [call] = useState(
    () =>
      (...values: Values) =>
        latest.current(...values),
  )
  return call
}
