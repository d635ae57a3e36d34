export enum ShowCaseMode {
  TwoLeftTwoRight,
  OneLeftTwoRight,
  OneUpTwoDown,
  OneLeftThreeRight,
  TwoUPThreeDown,
  OneInRow,
  TwoInRow,
  ThreeInRow,
  FourInRow,
}

const ShowCaseRowCount: Partial<Record<ShowCaseMode, number>> = {
  [ShowCaseMode.OneInRow]: 1,
  [ShowCaseMode.TwoInRow]: 2,
  [ShowCaseMode.ThreeInRow]: 3,
  [ShowCaseMode.FourInRow]: 4,
}

interface Size {
  width: number
  height: number
}

interface Place extends Size {
  left: number
  top: number
}

/** How large the first picture is on a page without margins, unless its own size says otherwise. */
const defaultFirst: Record<ShowCaseMode, Size> = {
  [ShowCaseMode.TwoLeftTwoRight]: { width: 375, height: 375 },
  [ShowCaseMode.OneLeftTwoRight]: { width: 375, height: 470 },
  [ShowCaseMode.OneUpTwoDown]: { width: 750, height: 375 },
  [ShowCaseMode.OneLeftThreeRight]: { width: 375, height: 600 },
  [ShowCaseMode.TwoUPThreeDown]: { width: 375, height: 238 },
  [ShowCaseMode.OneInRow]: { width: 750, height: 375 },
  [ShowCaseMode.TwoInRow]: { width: 375, height: 375 },
  [ShowCaseMode.ThreeInRow]: { width: 250, height: 250 },
  [ShowCaseMode.FourInRow]: { width: 187.5, height: 187.5 },
}

const LOWER_THREE_HEIGHT = 250

const getEvenNumber = (length: number) => (length < 0 || length % 2 === 0 ? length : length - 1)

const place = (left: number, top: number, width: number, height: number): Place => ({
  left,
  top,
  width: Math.max(width, 0),
  height: Math.max(height, 0),
})

interface Display {
  mode: ShowCaseMode
  /** How many pictures there are to show. */
  count: number
  /** The first configured picture, whose proportions all others follow. */
  first: Partial<Size>
  /** Between two pictures. */
  gap: number
  /** What the margins leave of the page's width. */
  width: number
}

/** Where each picture stands, and how high all of them are together, in design pixels. */
export function arrange({ mode, count, first, gap, width }: Display): { height: number; places: Place[] } {
  const usual = defaultFirst[mode]
  if (!usual) return { height: 0, places: [] }

  const inRow = ShowCaseRowCount[mode]
  const isSideBySide = mode === ShowCaseMode.OneLeftTwoRight || mode === ShowCaseMode.OneLeftThreeRight
  const gapsAcross = inRow ? inRow - 1 : Number(isSideBySide)
  const room = width - gapsAcross * gap
  const proportion = (first.height || usual.height) / (first.width || usual.width)
  const w = getEvenNumber((usual.width / 750) * room)
  const h = proportion * w
  const right = w + gap
  const below = h + gap

  if (inRow) {
    const rows = Math.ceil(count / inRow)
    return {
      height: rows && rows * below - gap,
      places: Array.from({ length: count }, (_, index) =>
        place((index % inRow) * right, Math.floor(index / inRow) * below, w, h),
      ),
    }
  }

  const composite = (height: number, ...places: Place[]) => ({ height, places: places.slice(0, count) })
  switch (mode) {
    case ShowCaseMode.OneLeftTwoRight: {
      const half = (h - gap) / 2
      return composite(h, place(0, 0, w, h), place(right, 0, w, half), place(right, half + gap, w, half))
    }
    case ShowCaseMode.OneLeftThreeRight: {
      const small = (room - w - gap) / 2
      const smallHeight = proportion * small
      const foot = h - smallHeight
      return composite(
        h,
        place(0, 0, w, h),
        place(right, 0, w, foot - gap),
        place(right, foot, small, smallHeight),
        place(right + small + gap, foot, small, smallHeight),
      )
    }
    case ShowCaseMode.OneUpTwoDown: {
      const half = (w - gap) / 2
      return composite(
        below + h,
        place(0, 0, w, h),
        place(0, below, half, h),
        place(half + gap, below, half, h),
      )
    }
    case ShowCaseMode.TwoUPThreeDown: {
      const third = (room - 2 * gap) / 3
      const lower = [0, 1, 2].map((index) => place(index * (third + gap), below, third, LOWER_THREE_HEIGHT))
      return composite(below + LOWER_THREE_HEIGHT, place(0, 0, w, h), place(w, 0, w, h), ...lower)
    }
    default:
      return composite(
        below + h,
        place(0, 0, w, h),
        place(w, 0, w, h),
        place(0, below, w, h),
        place(w, below, w, h),
      )
  }
}
