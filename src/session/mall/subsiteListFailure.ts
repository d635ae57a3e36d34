import { liveValue } from '@/platform/liveValue'

interface SubsiteListFailure {
  /** Missing when the list came, but empty. */
  error?: unknown
  onRetry: () => void
}

const failure = liveValue<SubsiteListFailure | undefined>(undefined)

export const setSubsiteListFailure = (next?: SubsiteListFailure) => failure.set(next)

/** Why the start has found no mall, for the pages that have nothing to show without one. */
export const useSubsiteListFailure = failure.useValue
