/** What pages leave free at their sides, and how wide what stands between is. */
export const margins = { paddingLeft: 32, paddingRight: 32 }
export const innerWidth = 686
