import { captureException } from '@/services/errorReporter'
import { DISTRIBUTION_SAVE } from '@/store/slices/distribution'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

/** Keeps whether commission is paid out by the card acquirer. */
export function saveDistribution(isSupportChinaums: boolean) {
  dispatch({ type: DISTRIBUTION_SAVE, payload: { isSupportChinaums } })
  $Storage.set(StorageKey.IsSupportChinaums, isSupportChinaums).catch(captureException)
}
