import { phonePlatform } from '@/platform/phonePlatform'

export const isIOS = () => phonePlatform === 'ios'
export const isAndroid = () => phonePlatform === 'android'

// The code that asks these runs in mini programs and on web sites too; this is the phone app.
export const isRN = () => true
export const isWeb = () => false
export const isWechatMiniProgram = () => false
export const isAlipayMiniProgram = () => false
export const isWechatWeb = () => false
export const isAlipayWeb = () => false
export const isISV = () => false

/** What a browser says about itself; a phone says nothing. */
export const getUA = () => globalThis.navigator?.userAgent?.toLowerCase() ?? ''
