import { getCurrentPages, navigationRef } from './router'

/** The navigation container, once it is there. */
export const getNavigation = () => navigationRef.current ?? undefined

/** Tells one open page from another, also of the same route. */
export const getCurrentPageKey = () => getCurrentPages().at(-1)?.key
