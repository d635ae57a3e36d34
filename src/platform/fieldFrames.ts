/** Phones draw no frame of their own around a field. */
export const hideFieldFrames = () => undefined
