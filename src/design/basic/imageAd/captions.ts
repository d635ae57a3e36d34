import { estimateTextHeight } from '@/common/pure/layout'

export interface Caption {
  title?: string
  subTitle?: string
}

export const CAPTION_PADDING = 32
export const SUBTITLE_MARGIN = 8

const hasCaption = ({ title, subTitle }: Caption) => !!(title || subTitle)

/** The room that the texts below pictures in a row need, in design pixels, with each text in a column of this width. */
export function getBarHeight<Entry extends Caption>(entries: Entry[], textWidth: (entry: Entry) => number) {
  if (!entries.some(hasCaption)) return 0
  const heights = entries.map((entry) => {
    const width = Math.max(textWidth(entry), 64)
    return (
      estimateTextHeight(entry.title ?? '', width, 32, 48) +
      estimateTextHeight(entry.subTitle ?? '', width, 28, 40)
    )
  })
  return Math.max(...heights) + 2 * CAPTION_PADDING + SUBTITLE_MARGIN
}
