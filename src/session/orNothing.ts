import { captureException } from '@/services/errorReporter'

/** For an answer that a page can do without: its failure is only reported. */
export const orNothing = <Value>(asked: Promise<Value>) =>
  asked.catch((error) => {
    captureException(error)
    return undefined
  })
