import type { Phone } from '../../scripts/phone'
import { doubleTapTime } from '../../src/platform/device/doubleTap'

/** Waits until the next tap is no longer the second of a double tap. */
export const anotherGesture = ({ page }: Phone) => page.waitForTimeout(doubleTapTime)
