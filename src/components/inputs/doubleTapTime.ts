/** Milliseconds within which two taps on one place are one gesture. */
export const doubleTapTime = 400
