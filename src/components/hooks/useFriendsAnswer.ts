import { useEffect } from 'react'

import { onAppForeground } from '@/platform/appState'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import { useLatest } from '@/platform/useLatest'
import { askQuietly } from '@/services/client'

/**
 * For what friends may change whom the member asks in another app: looks again at each return, to the page and to the
 * app. The member is told of no failure.
 *
 *     useFriendsAnswer(records.readAgain)
 */
export function useFriendsAnswer(look: () => unknown) {
  const isShown = useIsPageShown()
  const lookQuietly = useLatest(() => void askQuietly(look))
  useLookAgain(lookQuietly)
  useEffect(() => (isShown ? onAppForeground(lookQuietly) : undefined), [isShown, lookQuietly])
}
