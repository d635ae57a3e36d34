import { getState } from '@/app/store/store'

/**
 * Remembers the member or the mall of this moment, for whom something is being loaded. What it returns tells later
 * whether they are still the current ones: an answer for anybody else is dropped.
 */
export function rememberCurrent(...slices: ('member' | 'subsite')[]) {
  const read = () => slices.map((slice) => getState()[slice].entity?.id).join()
  const before = read()
  return () => read() === before
}
