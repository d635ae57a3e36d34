/** How the entries of a navigator are laid out. */
export enum NavigatorLayoutMode {
  Fixed,
  Fold,
  LateralScroll,
  ScrollOpen,
}

export enum NavigatorMode {
  ImageNavigate,
  TextNavigate,
}

interface Shelf {
  /** How many entries there are. */
  count: number
  columns: number
  rows: number
  layoutMode?: NavigatorLayoutMode
  mode?: NavigatorMode
}

const rowHeight = (mode?: NavigatorMode) => (mode === NavigatorMode.TextNavigate ? 96 : 192)

/** How many entries the first of the two pages shows. */
export const firstPageCount = ({ columns, rows, layoutMode }: Shelf) =>
  layoutMode === NavigatorLayoutMode.ScrollOpen ? columns : rows * columns

/** The height of one of the two pages, in design pixels. */
export function pageHeight(shelf: Shelf, page: number) {
  const { count, columns, rows, layoutMode, mode } = shelf
  const opens = layoutMode === NavigatorLayoutMode.ScrollOpen
  if (page > 0) return rowHeight(mode) * Math.ceil((opens ? count : count - firstPageCount(shelf)) / columns)
  return rowHeight(mode) * (opens || count <= columns ? 1 : rows)
}
