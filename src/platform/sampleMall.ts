import { Platform } from 'react-native'

import { MemberError } from './MemberError'

const address = process.env.EXPO_PUBLIC_MALL_URL

/** `npm start` and the tests name the sample mall that they started. */
export const againstSampleMall = Boolean(address)

/** "self" is the address that served the page. */
export const sampleMallAddress = address === 'self' ? '' : address

/** In a browser, sheets take the place of WeChat and the like: with the sample mall, and never with a real one. */
export const hasStandIns = Platform.OS === 'web' && againstSampleMall

export const notAvailable = (facility: string) => new MemberError(`当前版本不支持${facility}`)
