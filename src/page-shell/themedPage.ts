import { createContext, use } from 'react'
import type { ViewStyle } from 'react-native'

export interface NavigationBarOptions {
  navigationBarBackgroundColor?: string
  /** The bar lies over the page. */
  navigationBarPosition?: 'absolute'
}

export interface NavigationBarProps {
  title?: string
  customStyle?: ViewStyle
  customOptions?: NavigationBarOptions
  /** Of the title and the controls. Black unless given. */
  color?: string
  /** `false`: no control here shares the page. It has one of its own, or shows what is the member's alone. */
  share?: boolean
}

export interface PageOptions {
  /** Laid on the page's container, for example the background of a designed page. */
  style?: ViewStyle & { backgroundImage?: string }
  /** The scroll offset of a page that scrolls by itself. */
  scrollTop?: number
  /** How such a page scrolls to its top. */
  onToTop?: () => void
}

/** Where the page's navigation bar stands, for what would otherwise lie under it. */
export const NavigationBarPositionContext =
  createContext<NavigationBarOptions['navigationBarPosition']>(undefined)

export interface PageFrame {
  /** What is left out stays as it was. */
  setNavigationBarProps: (props: NavigationBarProps) => void
  setPageOptions: (options: PageOptions) => void
  /** The page draws a navigation bar itself, until it calls what this gives. */
  drawsOwnBar: () => () => void
  /** The page has a message of its own that shares it, until it calls what this gives. */
  offersShare: () => () => void
}

export const PageFrameContext = createContext<PageFrame | undefined>(undefined)

/** How a page changes the frame around it after it has opened. */
export function usePageFrame(): PageFrame {
  const frame = use(PageFrameContext)
  if (!frame) throw new Error('usePageFrame is for pages that the page shell has wrapped')
  return frame
}
