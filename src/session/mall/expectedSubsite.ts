import { liveValue } from '@/platform/liveValue'

const expectation = liveValue(false)

/** From the start until its mall is chosen. */
export const expectSubsite = expectation.set

export const isSubsiteExpected = expectation.get

/** What a page asks for meanwhile, it would have to ask for again a moment later. */
export const useIsSubsiteExpected = expectation.useValue
