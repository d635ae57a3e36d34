/** WeChat pays out from 1 to 5000 yuan at a time. */
export const isWithinWechatLimits = (amount?: number | string | null) =>
  Number(amount) >= 1 && Number(amount) <= 5000
