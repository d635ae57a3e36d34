import { useEffect, useRef } from 'react'

import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { useStore } from '@/store/store'

import { usePageSubsites } from './usePageSubsites'

/** In a mall that the page is not for, the member is offered those that it is for. Gives the reference for the offer. */
export function useSubsiteCheck(pageId?: Id | null) {
  const { subsiteId } = usePageQuery()
  const subsiteCheck = useRef<SubsiteCheck>(null)
  const { subsiteIds } = usePageSubsites(pageId)
  const subsite = useStore((state) => state.subsite.entity)
  useEffect(() => {
    // A page without malls is for all of them.
    if (!subsiteIds?.length) return
    subsiteCheck.current?.checkSubsite({
      subsiteIds,
      subsiteSubTitle: subsiteId && '可点击门店名称前往',
    })
  }, [subsite, subsiteIds, subsiteId])
  return subsiteCheck
}
