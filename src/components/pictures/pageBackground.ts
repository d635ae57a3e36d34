import { createContext } from 'react'
import type { Animated } from 'react-native'

/** What the frame of a page paints behind it. A component that pins content over the page paints the same behind it. */
export interface PageBackground {
  backgroundColor?: string
  backgroundImageSource?: { uri: string }
  /** The picture is the theme's, and not the page's own. */
  isOfTheme?: boolean
  /** The picture moves with the page: the component that scrolls the page keeps this up to date. */
  scrollTop?: Animated.Value
}

export const PageBackgroundContext = createContext<PageBackground>({})
