import { useInsertionEffect, useRef, useState } from 'react'

/**
 * Returns a function that never changes and always calls the latest `handler`. Unlike that of `useEffectEvent`, it may
 * be passed on and be a tap handler, and it does not keep its first closure in a component made with `memo`.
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
