import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { $Storage, StorageKey } from '@/store/storage'

/** Whether the sheet of a row shows. It never opens over one of the app's popups, and only once `prepare` has ended. */
export function useRowSheet(prepare?: () => Promise<void>) {
  const [visible, setVisible] = useState(false)
  const toggle = useAction(async () => {
    if (visible || (await $Storage.get(StorageKey.PopupOpenedState))) return setVisible(false)
    await prepare?.()
    return () => setVisible(true)
  })
  return { visible, toggle: () => void toggle.run(), close: () => setVisible(false) }
}
