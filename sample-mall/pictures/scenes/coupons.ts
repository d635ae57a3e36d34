/*
 * Draws coupon grounds, popup grounds with their curved lower parts, and buttons, mostly by
 * passing sizes to shared panel helpers. The same design is repeated at several widths, so a
 * change to one usually concerns its siblings. The clear-stub ticket ends at 0.78 of its width,
 * 585 of 750; nine steps of 8 straight and 12 notched units make 180 of its 200 units of edge. The
 * curved tops dip halfway to their control point: from 30 towards 90 gives 60 in the middle.
 */
import { box, flat, path, picture, type Scenes } from '../drawing'
import { pill, rays, ticket } from '../panels'

/**
 * The const assertion keeps this a pair, which lets it be spread into two separate parameters of
 * pill.
 */
const gold = ['#f7c25c', '#ee9a3a'] as const

/** A white ticket that leaves its stub clear, for the colour beneath. */
const withClearStub = (width: number) =>
  picture(width, 200, path(`M0 0H${width * 0.78}${'v8a6 6 0 0 0 0 12'.repeat(9)}V200H0Z`, '#ffffff'))

/** Coupons, and the popups that give them. */
export const coupons: Scenes = {
  'coupon banner bg small': () => withClearStub(750),
  'coupon banner bg normal': () => withClearStub(718),
  'coupon banner bg big': () => withClearStub(686),
  'coupon thumbnail bg small': () => ticket(750, 220, 0.72),
  'coupon thumbnail bg normal': () => ticket(718, 220, 0.72),
  'coupon thumbnail bg big': () => ticket(686, 220, 0.72),
  'coupon product bg small': () => ticket(750, 280, 0.7),
  'coupon product bg normal': () => ticket(718, 280, 0.7),
  'coupon product bg big': () => ticket(686, 280, 0.7),
  'coupon package detail coupon bg': () => rays(590, 848, 'festive', '', '领取成功'),
  'sinngle coupon bg': () => rays(590, 640, 'festive', '🎟️'),
  'sinngle point bg': () => rays(590, 640, 'festive', '🪙'),
  'medium coupon bg': () => rays(590, 760, 'festive', '', '新人礼'),
  'big coupon bg': () => rays(590, 880, 'festive', '', '新人礼'),
  'package coupon bg': () => rays(590, 880, 'festive'),
  'event coupon bottom bg': () => picture(590, 200, path('M0 30Q295 90 590 30V200H0Z', '#d93a32')),
  'package coupon bottom bg': () => picture(590, 240, path('M0 30Q295 90 590 30V240H0Z', '#d93a32')),
  'package detail coupon bottom bg': () => picture(590, 240, path('M0 30Q295 90 590 30V240H0Z', '#d93a32')),
  'package coupon bottom btn': () => pill(310, 80, ...gold, '立即查看'),
  'package detail coupon bottom btn': () => pill(310, 104, ...gold, '立即查看'),
  'event coupon bg': () => ticket(526, 140, 0.32, '#fff6e6'),
  'small point bg': () => ticket(526, 110, 0.32, '#fff6e6'),
  'medium point bg': () => ticket(526, 120, 0.32, '#fff6e6'),
  'bigger point bg': () => ticket(526, 140, 0.32, '#fff6e6'),
  'user claimbg': () => rays(600, 800, 'festive', '🎁'),
  'invite reward popup bg': () =>
    picture(590, 798, rays(590, 798, 'festive'), flat('🎁', 235, 24, 120), box(0, 770, 590, 28, '#d93a32')),
  'activity popup bottom bg': () => picture(600, 160, path('M0 24Q300 80 600 24V160H0Z', '#d93a32')),
}
