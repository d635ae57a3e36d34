import { sleep } from '@/common/pure/promises'
import { useLeave } from '@/components/hooks/useLeave'
import { backWithParams } from '@/platform/navigation/backParams'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { getCurrentPages } from '@/platform/navigation/router'

/**
 * Goes back once a toast could be read. The page below gets the data at once, so that it is up to date too for a
 * member who does not wait.
 */
export function useDelayedReturn() {
  const { key } = usePageInstance()
  const leave = useLeave()
  return async (delay: number, data: Record<string, unknown>) => {
    if (isPageShown(key) && getCurrentPages().length > 1) backWithParams({ data, isBack: false })
    await sleep(delay)
    await leave()
  }
}
