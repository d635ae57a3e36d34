/*
 * Draws headings for two kinds of offer shelf, each as a coloured banner with an icon and as plain
 * words, plus a round arrow and a notched tag edge.
 */
import { box, disc, glyph, path, picture, type Scenes, tone, words } from '../drawing'

const banner = (text: string, shape: string) =>
  picture(
    686,
    88,
    box(0, 0, 686, 88, { from: '#ff6a3d', to: '#ff3b30', angle: 0 }),
    glyph(shape, 28, 26, 36, { color: tone.white, width: 2.4 }),
    words(text, 72, 56, 32, { color: tone.white, weight: 700, spacing: 2 }),
  )

/**
 * Starts at the left edge without a ground. Four full-width characters take about 4 × 36 = 144 of
 * the 180 units.
 */
const title = (text: string) =>
  picture(180, 48, words(text, 0, 37, 34, { color: '#222222', weight: 700, spacing: 2 }))

/** What stands on shelves of offers and on the coupon block. */
export const shelves: Scenes = {
  'flash sale shelf banner': () => banner('限时秒杀', 'zap'),
  'flash sale shelf title': () => title('限时秒杀'),
  'bargain shelf banner': () => banner('好友砍价', 'scissors'),
  'bargain shelf title': () => title('好友砍价'),
  'merchshelf more': () =>
    picture(
      64,
      64,
      disc(32, 32, 32, '#333333'),
      glyph('chevron-right', 13, 12, 40, { color: tone.white, width: 3 }),
    ),
  'icon tag right': () => picture(32, 64, path('M0 0H32L18 32L32 64H0Z', '#ffaf58')),
}
