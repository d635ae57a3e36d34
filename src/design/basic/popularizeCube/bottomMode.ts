import { getImageUrlByGlobal } from '@/store/theme'

/** The lower edge of the cube's pictures. */
export enum PopularizeCubeImageAdBottomMode {
  Normal,
  Bezier,
  Radius,
}

interface Edge {
  /** How far what stands below rises into the pictures, in design pixels. */
  height: number
  /** Covers the pictures where it isn't transparent. */
  mask?: string
}

const edges: Partial<Record<PopularizeCubeImageAdBottomMode, Edge>> = {
  [PopularizeCubeImageAdBottomMode.Bezier]: { height: 223, mask: 'popularize_cube_mask_bezier' },
  [PopularizeCubeImageAdBottomMode.Radius]: { height: 56, mask: 'popularize_cube_mask_radius' },
}

export function edgeOf(mode = PopularizeCubeImageAdBottomMode.Normal) {
  const { height, mask } = edges[mode] ?? { height: 0 }
  return { height, mask: mask && getImageUrlByGlobal(`popularize-cube/${mask}.png`) }
}
