export interface Size {
  width: number
  height: number
}

type MaybeSize = { width?: number | null; height?: number | null } | undefined

/** The first of them that tells a size; else a square. */
export const firstKnown = (...sizes: MaybeSize[]) =>
  sizes.find((size): size is Size => !!size?.width && !!size.height) ?? { width: 1, height: 1 }

/** The pictures' box has the proportions of the first one. */
export const boxFor = (first: Size, width: number): Size => ({
  width,
  height: (width * first.height) / first.width,
})

/** As large as the picture can be drawn in the box, whole. */
export function computePicScaleInfo(picture: Size, box: Size) {
  const scale = Math.min(box.width / picture.width, box.height / picture.height)
  return { scaleWidth: picture.width * scale, scaleHeight: picture.height * scale }
}
