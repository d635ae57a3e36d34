/** Coupons that can be opened by their address. All others are numbered as they are given. */
export const couponIds = { newcomerOfLinXia: 60_000 }
