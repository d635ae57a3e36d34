import { useState } from 'react'

import { $Storage, StorageKey } from '@/store/storage'

/** Whether the sheet of a row shows. It never opens over one of the app's popups, and only once `prepare` has ended. */
export function useRowSheet(prepare?: () => Promise<void>) {
  const [visible, setVisible] = useState(false)

  async function toggle() {
    if (visible || (await $Storage.get(StorageKey.PopupOpenedState))) return setVisible(false)
    await prepare?.()
    setVisible(true)
  }

  return { visible, toggle: () => void toggle(), close: () => setVisible(false) }
}
