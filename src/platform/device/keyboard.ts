import { useEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

/** How much of the window's foot Android's keyboard covers. iOS scrolls to the field by itself, and browsers do too. */
export function useKeyboardCover(windowHeight: number) {
  const [top, setTop] = useState<number>()
  useEffect(() => {
    if (Platform.OS !== 'android') return
    const shown = Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setTop(undefined))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return top === undefined ? 0 : Math.max(windowHeight - top, 0)
}
