import { createContext } from 'react'
import type { Animated } from 'react-native'

/** What the frame of a page paints behind it. Whoever pins content over the page paints it the same way. */
export interface PageBackground {
  backgroundColor?: string
  backgroundImageSource?: { uri: string }
  /** The picture is the theme's, and not the page's own. */
  isOfTheme?: boolean
  /** The picture moves with the page: whoever scrolls the page keeps this up to date. */
  scrollTop?: Animated.Value
}

export const PageBackgroundContext = createContext<PageBackground>({})
