import { useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform, type View } from 'react-native'

/**
 * Leads a screen reader and the keyboard into an overlay that has just opened, and on the web build back to where they
 * were when it closes. Give the ref to a view with `tabIndex={-1}`.
 */
export function useDialogFocus() {
  const dialog = useRef<View>(null)
  useEffect(() => {
    const view = dialog.current
    if (!view) return
    if (Platform.OS !== 'web') {
      AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
      return
    }
    const before = document.activeElement as HTMLElement | null
    // A field of the overlay that took the focus by itself keeps it.
    if (!(view as unknown as HTMLElement).contains(before)) view.focus()
    return () => {
      // A field of the page that got the focus while the overlay closed keeps it too.
      const now = document.activeElement
      const isWriting = now?.matches('input, textarea') && !(view as unknown as HTMLElement).contains(now)
      if (!isWriting) before?.focus({ preventScroll: true })
    }
  }, [])
  return dialog
}
