/*
 * Draws four reservation steps as matching icons: a 48-unit green glyph centred on a pale disc
 * that fills the picture.
 */
import { disc, glyph, picture, type Scenes, tone } from '../drawing'

const step = (shape: string) => () =>
  picture(96, 96, disc(48, 48, 48, '#e6f1ec'), glyph(shape, 24, 24, 48, { color: tone.green }))

export const reservations: Scenes = {
  'reserve service choose': step('list-checks'),
  'reserve service pay': step('wallet'),
  'reserve service take': step('package-open'),
  'reserve service return': step('undo-2'),
}
