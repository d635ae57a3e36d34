import { useEffect } from 'react'

import { $Storage, StorageKey } from '@/store/storage'

let opened = 0

const save = (isOpened: boolean) =>
  void $Storage.set(StorageKey.PopupOpenedState, isOpened).catch(() => undefined)

/** Tells the other popups that one is open, so that they wait. */
export function usePopupOpened(visible: boolean) {
  useEffect(() => {
    if (!visible) return
    opened += 1
    save(true)
    return () => {
      opened -= 1
      if (opened === 0) save(false)
    }
  }, [visible])
}
