import { reportFailure } from '@/platform/failures'

import { $Storage, StorageKey } from './storage'

/**
 * A link that needs a login remembers itself, to open after the login that it leads to.
 * Every other way to the login page begins with this.
 */
export const forgetLoginTarget = () => void $Storage.set(StorageKey.LoginOperator, null).catch(reportFailure)
