/*
 * Turns short rows of text, emoji and target into the blocks of a topic page. A page lists its
 * tiles and entries as tuples, and the grids here unpack them through poster and entry, so every
 * page that uses them gets the same spacing and columns.
 */
import type { Advert } from '../../../pictures/adverts'
import type { Room } from '../../../pictures/rooms'
import { block, nowhere, type Operator } from '../designer/document'
import { entry } from './links'
import { margins } from './margins'
import { banner, poster } from './pictured'

/**
 * The order matters, as tileGrid unpacks by position.
 */
export type Tile = [title: string, line: string, things: string, room: Room, operator: Operator]
/**
 * Follows the parameters of entry, so that entryGrid can spread a row straight into it.
 */
export type Entry = Parameters<typeof entry>

/** The picture at the top of a page of tiles. */
export const headBanner = (advert: Pick<Advert, 'title' | 'line' | 'things' | 'room'>) =>
  block('imageAd', { mode: 3, entities: [banner(advert, nowhere, { width: 750, height: 360 })] })

/** Posters, two to a row. */
export const tileGrid = (tiles: Tile[]) =>
  block('showcase', {
    mode: 6,
    marginImage: 14,
    borderRadiusImage: 16,
    style: { backgroundColor: 'transparent', ...margins },
    entities: tiles.map(([title, line, things, room, operator]) =>
      poster({ title, line, things, room }, operator),
    ),
  })

/** Icons, five to a row. */
export const entryGrid = (entries: Entry[], paddingBottom = 0) =>
  block('navigator', {
    entities: entries.map((one) => ({ ...entry(...one), type: 'navigator' as const })),
    columns: 5,
    layoutMode: 0,
    mode: 0,
    style: { backgroundColor: 'transparent', color: '#333333', paddingBottom },
  })
