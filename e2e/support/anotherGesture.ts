import type { Phone } from '../../scripts/phone'
import { doubleTapTime } from '../../src/components/inputs/doubleTapTime'

/** Waits until the next tap is no longer the second of a double tap. */
export const anotherGesture = ({ page }: Phone) => page.waitForTimeout(doubleTapTime)
