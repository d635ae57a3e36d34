import { doubleTapDistance, doubleTapTime } from '@/platform/device/doubleTap'
import { getTouchPlace } from '@/platform/device/taps'

/** Remembers the present tap. What it gives tells later whether that moment's tap is the second one of a double tap. */
export function rememberTap() {
  const time = Date.now()
  const first = getTouchPlace()
  return () => {
    const { pageX, pageY } = getTouchPlace()
    const distance = Math.hypot(pageX - first.pageX, pageY - first.pageY)
    return Date.now() - time < doubleTapTime && distance < doubleTapDistance
  }
}
