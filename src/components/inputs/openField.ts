import { useEffect } from 'react'

import { useLatest } from '@/platform/useLatest'

let commitOpen: (() => void) | undefined

/** Takes what stands in the open field, as if the member had left it. Tells whether there was such a field. */
export function commitOpenField() {
  const commit = commitOpen
  commitOpen = undefined
  commit?.()
  return commit !== undefined
}

/**
 * For a field that is taken when the member leaves it. On phones, a field keeps the focus when a
 * button outside of its scroll area is tapped. So an action on the page first takes the field: `useAction` does.
 *
 *     <TextInput {...useLateField(takeQuantity)} />
 */
export function useLateField(take: () => void) {
  const commit = useLatest(take)
  useEffect(
    () => () => {
      if (commitOpen === commit) commitOpen = undefined
    },
    [commit],
  )
  const open = () => {
    commitOpen = commit
  }
  return {
    onFocus: open,
    // After an action has taken its text, the field may keep the focus and be typed in again.
    onChange: open,
    onBlur: () => {
      if (commitOpen === commit) commitOpenField()
    },
  }
}
