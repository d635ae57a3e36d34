/** A picture over that of goods. Its place and size are fractions of their box. */
export interface WatermarkEntry {
  watermark: { fileUrl: string }
  position: { x: number; y: number }
  size: { width: number; height: number }
}

function isComplete(entry: Partial<WatermarkEntry> | null): entry is WatermarkEntry {
  const { watermark, position, size } = entry ?? {}
  const fractions = [position?.x, position?.y, size?.width, size?.height]
  return !!watermark?.fileUrl && fractions.every((value) => value != null && Number.isFinite(Number(value)))
}

/** From the lowest to the topmost. A text that holds no list has none. */
export function parseWatermarks(config?: string | null): WatermarkEntry[] {
  try {
    const entries: unknown = JSON.parse(config || '[]')
    return Array.isArray(entries) ? entries.filter(isComplete) : []
  } catch {
    return []
  }
}

const percent = (fraction: number) => `${Number((fraction * 100).toFixed(4))}%` as const

/** In percent, so that it follows the box without a measurement and a second drawing. */
export const calculatePosition = ({ position, size }: WatermarkEntry) =>
  ({
    position: 'absolute',
    left: percent(position.x),
    top: percent(position.y),
    width: percent(size.width),
    height: percent(size.height),
  }) as const
