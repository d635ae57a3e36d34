import { useEffect } from 'react'

import { useNamedSubsite } from '@/features/mall/useNamedSubsite'
import { useOwnName } from '@/links/webPage'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { useStore } from '@/store/store'

/** Takes the mall and the title that a game's address names, and gives who plays, and in which mall. */
export function useGamePage({ subsiteId, title }: { subsiteId: string; title?: string }) {
  const targetMobile = useStore((state) => state.member.entity?.mobile ?? '')
  const currentSubsiteId = useStore((state) => String(state.subsite.entity?.id ?? ''))
  // The game would begin in the mall before.
  useNamedSubsite(subsiteId, 0)
  useEffect(() => void forbbidenInitWithClosestSubsite(), [])
  useNavigationTitle(useOwnName(title))
  return { targetMobile, currentSubsiteId }
}
