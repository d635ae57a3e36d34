import { usePageInstance } from '@/platform/navigation/PageHost'
import { getCurrentPages } from '@/platform/navigation/router'

/** Tells at any later moment whether the member is still on the page that asks. */
export function useIsOnTop() {
  const { key } = usePageInstance()
  return () => getCurrentPages().at(-1)?.key === key
}
