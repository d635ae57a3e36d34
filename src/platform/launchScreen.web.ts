/** A browser has no launch screen. */
export const keepLaunchScreen = () => undefined
export const hideLaunchScreen = () => undefined
