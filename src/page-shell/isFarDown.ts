import { getNavBarHeight } from '@/common/pure/layout'
import { getWindow } from '@/platform/window'

/** Whether a page has been scrolled by more than a screen: then a control leads back to its top. */
export const isFarDown = (offset: number) => offset > getWindow().height - getNavBarHeight()
