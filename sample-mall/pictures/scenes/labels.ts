/*
 * Makes price and promotion labels by passing words and colours to the shared label helper, and
 * flash-sale and reservation grounds by passing sizes to the ground helper.
 */
import { box, glyph, picture, tone, type Scenes } from '../drawing'
import { ground, label, pill } from '../panels'

/**
 * A fixed pair, so that it can be spread into label's two colour parameters.
 */
const red = ['#f0553f', '#f58a4b'] as const
/**
 * The last two hex digits are the opacity: 26 is 38 of 255, about 15 percent black. Both ends
 * match, so the shade is even.
 */
const shade = ['#00000026', '#00000026'] as const

/** Labels with their words, and the grounds of flash sales. */
export const labels: Scenes = {
  tag抢购: () => label('抢购', ...red),
  tag秒杀: () => label('秒杀', ...red),
  tag拼团: () => label('拼团', '#f59a23', '#f7b955'),
  tag预售: () => label('预售', tone.green, tone.leaf),
  tag: () => label('会员价', '#3d3a34', '#1d1b18', '#ecd7a8'),
  'icon remind': () => pill(96, 44, tone.green, tone.leaf),
  'icon people': () =>
    picture(128, 36, box(0, 0, 128, 36, '#fdeee7', 6), glyph('users-round', 8, 6, 24, { color: tone.red })),
  'new member tag': () => label('新会员', ...red),
  'flash sale label': () => label('限时秒杀', '#ffffff', '#fff1e6', tone.red),
  // The app lays these two over a colour of its own.
  'flash sale label txt': () => label('限时秒杀', ...shade),
  'reserve text': () => label('预约抢购', ...shade),
  'flash sale tab line': () => picture(60, 8, box(0, 0, 60, 8, tone.white, 4)),
  'flash sale banner': () => ground(750, 180, 'festive'),
  'flash sale detail banner': () => ground(750, 120, 'festive'),
  'reserve banner': () => ground(750, 120, 'green'),
  'merchant guide merchant guide brand active': () =>
    picture(168, 60, box(12, 36, 144, 14, { from: '#cce2da', to: '#f9fcfa', angle: 0 }, 7)),
}
