import { useState } from 'react'

import { isAnswerLost } from '@/services/request/errorMessages'

import { useAskWhenDue } from './useAskWhenDue'
import type { Load } from './useLoad'

/**
 * For what a page asks by itself, and shows no failure of: an answer that got lost is asked for again, also where the
 * network has never been away. A refusal is an answer. Some lead to the login, and a visitor would never get past it.
 *
 *     const { data } = useUntilAnswered(useLoad(async () => (await askQuietly(getRights)).data))
 */
export function useUntilAnswered<Data>(load: Load<Data>): Load<Data> {
  const [openedAt] = useState(Date.now)
  useAskWhenDue([isAnswerLost(load.error) && openedAt], load.reload)
  return load
}
