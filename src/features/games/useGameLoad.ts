import { type Load, useLoad } from '@/components/hooks/useLoad'
import { useLatest } from '@/platform/useLatest'
import { askQuietly } from '@/services/client'

/**
 * For what a draw changes, such as the chances that are left. Reading it again covers no prize, and says nothing: if
 * that fails, what is there stays. Only a load that has brought nothing yet tells why.
 */
export function useGameLoad<Data>(...wanted: Parameters<typeof useLoad<Data>>): Load<Data> {
  const load = useLoad(...wanted)
  const reload = useLatest(() => (load.failed ? load.reload() : askQuietly(load.reload)))
  return { ...load, reload }
}
