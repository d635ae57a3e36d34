import { createContext } from 'react'

/** What the frame of a page paints behind it. Whoever pins content over the page paints it the same way. */
export interface PageBackground {
  backgroundColor?: string
  backgroundImageSource?: { uri: string }
}

export const PageBackgroundContext = createContext<PageBackground>({})
