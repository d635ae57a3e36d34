import type { AreaStyle } from '@/components/frames/Area'

/** Parts what the operator has set: borders and shadow are the cards', the rest is the strip's. */
export function splitStripStyle({
  borderWidth,
  borderStyle,
  borderColor,
  boxShadow,
  backgroundImage,
  ...others
}: AreaStyle) {
  return {
    card: { borderWidth, borderStyle, borderColor, boxShadow },
    // A colour always wins over a picture.
    strip: { ...others, backgroundImage: others.backgroundColor === '' ? backgroundImage : undefined },
  }
}
