import { usePageEvents } from '@/platform/navigation/PageHost'

import { type Load, useLoad } from './useLoad'

/** What `useLoad` loads, looked at again at each return to the page. */
export function useLoadOnShow<Data>(...wanted: Parameters<typeof useLoad<Data>>): Load<Data> {
  const load = useLoad(...wanted)
  usePageEvents({ show: () => void load.reload() })
  return load
}
