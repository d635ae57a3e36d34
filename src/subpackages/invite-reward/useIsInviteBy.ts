import { useEffect } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { captureException } from '@/services/errorReporter'
import { $Storage, StorageKey } from '@/store/storage'

/** Keeps the code of the friend whose link this is for the registration, and gives whether one is kept. */
export function useIsInviteBy(shareCode?: string) {
  useEffect(() => {
    const kept = shareCode
      ? $Storage.set(StorageKey.ShareCode, shareCode)
      : $Storage.remove(StorageKey.ShareCode)
    kept.catch(captureException)
  }, [shareCode])

  // A login uses the code up, and so it is read anew for each member.
  const stored = useLoad(async () => !!(await $Storage.get(StorageKey.ShareCode)), [shareCode])
  return stored.data ?? !!shareCode
}
