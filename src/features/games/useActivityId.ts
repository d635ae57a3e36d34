import { useEffect } from 'react'

import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'

/** The `id` of the page's address. A member who came by a link without one is told. */
export function useActivityId() {
  const { id } = usePageQuery()
  useEffect(() => {
    if (!id) showToast({ title: '无效的活动id' })
  }, [id])
  return id || undefined
}
