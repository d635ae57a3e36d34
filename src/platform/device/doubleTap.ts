/** Milliseconds within which two taps on one place are one gesture. */
export const doubleTapTime = 400

/** How far the two taps may be apart. Whoever taps further away means another control. */
export const doubleTapDistance = 40
