import { useEffect } from 'react'

import { useOwnName } from '@/links/webPage'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { captureException } from '@/services/errorReporter'
import { forbbidenInitWithClosestSubsite } from '@/session/mall/firstSubsite'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'
import { useStore } from '@/store/store'

/** Takes the mall and the title that a game's address names, and gives who plays, and in which mall. */
export function useGamePage({ subsiteId, title }: { subsiteId: string; title?: string }) {
  const targetMobile = useStore((state) => state.member.entity?.mobile ?? '')
  const currentSubsiteId = useStore((state) => String(state.subsite.entity?.id ?? ''))

  useEffect(() => {
    forbbidenInitWithClosestSubsite()
    if (!subsiteId) return
    changeSubsiteByRouterId(String(Number(subsiteId))).catch((error) =>
      captureException(error ?? new Error(`There is no mall ${subsiteId}`)),
    )
  }, [subsiteId])

  useNavigationTitle(useOwnName(title))

  return { targetMobile, currentSubsiteId }
}
