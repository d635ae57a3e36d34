import { Platform } from 'react-native'

/** `npm start` and the tests name the sample mall that they started. */
export const againstSampleMall = Boolean(process.env.EXPO_PUBLIC_MALL_URL)

/** A person may act for what a browser lacks, WeChat for example; against a real mall nobody may. */
export const hasStandIns = Platform.OS === 'web' && againstSampleMall

export const notAvailable = (facility: string) => new Error(`当前版本不支持${facility}`)
