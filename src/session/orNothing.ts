import { askQuietly } from '@/services/client'
import { captureException } from '@/services/errorReporter'

/** Asks quietly for what a page can do without: its failure is only reported. */
export const orNothing = <Value>(ask: () => Promise<Value>) =>
  askQuietly(ask).catch((error) => {
    captureException(error)
    return undefined
  })
