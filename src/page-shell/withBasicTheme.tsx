import { type ComponentType, use, useMemo } from 'react'

import { ThemedFrame, type ThemeOptions } from './ThemedFrame'
import { PageFrameContext } from './themedPage'

const themedPages = new WeakSet<object>()

export const isThemed = (Page: object) => themedPages.has(Page)

/** Draws the page in the frame of the operator's theme: its bars, its background and its end. */
export const withBasicTheme = (options: ThemeOptions = {}) =>
  function wrap<Props extends object>(Page: ComponentType<Props>) {
    function ThemedPage(props: Props) {
      const isFramed = use(PageFrameContext) !== undefined
      // The frame changes by itself, for example while the page scrolls: the page is not drawn again for that.
      const page = useMemo(() => <Page {...props} />, [props])
      return isFramed ? page : <ThemedFrame {...options}>{page}</ThemedFrame>
    }
    themedPages.add(ThemedPage)
    return ThemedPage
  }
