import { getState } from './store'

export const checkLogin = () => getState().member.entity !== null

export const getCurrentSubsite = () => getState().subsite.entity

/** The current mall as tracking names it. */
export const describeSubsite = () => {
  const subsite = getCurrentSubsite()
  return { id: Number(subsite?.id ?? 0), name: subsite?.subsiteName ?? '' }
}
