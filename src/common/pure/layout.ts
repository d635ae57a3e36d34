import { getSystemInfoSync } from '@/platform/device/systemInfo'
import { getWindow } from '@/platform/window'

import { isIOS } from './platforms'
import { countChinese } from './texts'

export const DESIGN_WIDTH = 750
export const DESIGN_FLOAT_TAB_BAR_HEIGHT = 120
export const DESIGN_FLOAT_TAB_BAR_BOTTOM = 32

const NAVIGATION_BAR_HEIGHT = 44

export const { screenHeight, statusBarHeight, safeArea } = getSystemInfoSync()

/** What a footer leaves free below itself. On Android the frame of the page does. */
export const SAFE_BOTTOM_HEIGHT = isIOS() ? screenHeight - safeArea.bottom : 0

/** A length of the design on this window; read it anew at each drawing, as the window may change. */
export const getPx = (length: number, designWidth = DESIGN_WIDTH) =>
  (length * getWindow().width) / designWidth

/** The length of the design that a length on this window stands for. */
export const getDesignValue = (length: number, designWidth = DESIGN_WIDTH) =>
  Math.round((length * designWidth) / getWindow().width)

export const getNavBarStatusBarHeight = () => getWindow().insets.top

/** The height of a navigation bar that a page draws itself, with the status bar above it. */
export const getNavBarHeight = () => NAVIGATION_BAR_HEIGHT + getNavBarStatusBarHeight()

/** How high a text will stand in a column, before it is laid out. */
export function estimateTextHeight(
  text: string,
  width: number,
  fontSize: number,
  lineHeight: number,
  ratio = 1,
) {
  const chinese = countChinese(text)
  const ems = chinese * 1.05 + (text.length - chinese) * 0.6
  const emsPerLine = Math.floor(width / (fontSize * ratio))
  return Math.ceil(ems / emsPerLine) * lineHeight
}
