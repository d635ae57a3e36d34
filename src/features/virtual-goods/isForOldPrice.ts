import { getServerCode } from '@/services/request/errorMessages'

/** An order of coupons was refused because the price has changed. It must be priced anew, or it is refused forever. */
export const isForOldPrice = (error: unknown) => getServerCode(error) === 15022
