/** Milliseconds within which two taps are one gesture. */
export const doubleTapTime = 400
