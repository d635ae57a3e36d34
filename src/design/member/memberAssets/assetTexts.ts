import { splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'

import type { Asset } from './assets'

export enum MemberAssetsMode {
  /** The boards stand in a strip to scroll. */
  Scroll = 'scroll',
  /** They share the width. */
  Tiled = 'tiled',
}

/** What long values leave out where boards are narrow. */
interface Room {
  /** From here on one decimal shows, and from ten times as much on none. */
  oneDecimalFrom: number
  /** Of values from ten million on. */
  fontSize: number
}

function getRoom(boards: number, mode?: MemberAssetsMode): Room | undefined {
  if (boards === 3) return { oneDecimalFrom: 1e6, fontSize: 34 }
  if (boards === 4 && mode === MemberAssetsMode.Tiled) return { oneDecimalFrom: 1e5, fontSize: 32 }
  if (boards >= 4 && mode === MemberAssetsMode.Scroll) return { oneDecimalFrom: 1e5, fontSize: 30 }
  return undefined
}

function countDecimals(value: number, room?: Room) {
  if (!room || value < room.oneDecimalFrom) return 2
  return value < room.oneDecimalFrom * 10 ? 1 : 0
}

/** A value in its parts, the second of which is drawn smaller. */
export interface Amount {
  primary: string
  secondary: string
  fontSize?: number
}

export function describeAmount(
  value: number,
  { isCounted, isRounded }: Pick<Asset, 'isCounted' | 'isRounded'>,
  boards: number,
  mode?: MemberAssetsMode,
): Amount {
  if (isRounded && value >= 1e5) return { primary: String(Math.floor(value / 1e4)), secondary: '万+' }
  const room = getRoom(boards, mode)
  const fontSize = value >= 1e7 ? room?.fontSize : undefined
  if (isCounted) return { primary: String(value), secondary: '', fontSize }
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(value)
  const decimals = countDecimals(value, room)
  return { primary: integer, secondary: decimals ? `.${fraction.slice(0, decimals)}` : '', fontSize }
}
