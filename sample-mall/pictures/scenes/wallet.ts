/*
 * Draws the member's coupon icons, coupon covers and the watchword activity's page, panel and
 * buttons. The helpers for icons and covers take a shape or emoji with a colour and return a
 * function, so the table can list variants while drawing waits for the call. The activity pictures
 * are composed in place and share one set of heading options.
 */
import { box, disc, flat, glyph, picture, type Scenes, tone, words } from '../drawing'
import { pill } from '../panels'

/**
 * Returns the drawing function instead of a picture. Without a colour the icon is grey; the
 * 44-unit glyph leaves 2 units on each side.
 */
const icon =
  (shape: string, color: string = tone.grey) =>
  () =>
    picture(48, 48, glyph(shape, 2, 2, 44, { color }))

/**
 * The emoji is centred across, as 44 + 54 is half of 196, but sits 10 units below the middle.
 */
const cover = (emoji: string, color: string) => () =>
  picture(196, 196, box(0, 0, 196, 196, color), flat(emoji, 44, 54, 108))

/**
 * Spread first wherever it is used, so that later keys win: the activity's second line sets weight
 * 400 after it and is drawn light, while centring and spacing stay.
 */
const heading = { weight: 700, align: 'middle', spacing: 4 } as const

/** The member's coupons, a coupon's own page, and the watchword. */
export const wallet: Scenes = {
  'coupon down arrow': icon('chevron-down'),
  'coupon history coupon normal': icon('clock', tone.ink),
  'coupon detail number': icon('hash', tone.gold),
  'coupon detail receive': icon('gift', tone.gold),
  'coupon detail channel': icon('scan-barcode', tone.gold),
  'coupon detail crowd': icon('users', tone.gold),
  'coupon detail validity': icon('calendar-check', tone.gold),
  'coupon detail hours': icon('clock', tone.gold),
  'coupon detail excluded': icon('calendar-x', tone.gold),
  'coupon detail rules': icon('scroll-text', tone.gold),
  'coupon detail scope': icon('store', tone.gold),
  'icon balance coupon bage': icon('wallet', '#f5e3bf'),
  'icon balance coupon bage simplicity': icon('wallet', tone.white),
  'third coupon': cover('🎟️', '#fdf1ec'),
  'third cash coupon': cover('🎟️', '#fdf1ec'),
  'third gift coupon': cover('🎁', '#fdf3e1'),
  'third lottery coupon': cover('🎰', '#eef0fb'),
  'coupon icon coupon cover default': cover('🎟️', tone.white),
  'coupon icon coupon cover gift': cover('🎁', tone.white),
  'coupon icon coupon cover lottery': cover('🎰', tone.white),
  'nubra backend watchword activity background': () =>
    picture(
      750,
      1624,
      box(0, 0, 750, 1624, { from: '#0b5a40', to: '#2f8d68', angle: 90 }),
      disc(375, 520, 420, '#ffffff', 0.06),
      disc(375, 520, 300, '#ffffff', 0.06),
      words('对口令 领好礼', 375, 190, 76, { ...heading, color: '#ffe9b8' }),
      words('说对了 礼物就是你的', 375, 256, 30, { ...heading, weight: 400, color: tone.white }),
      flat('🗝️', 80, 280, 130, -12),
      flat('💐', 540, 270, 150, 12),
      flat('🎁', 265, 980, 220),
      flat('🍁', 110, 1060, 90, -20),
      flat('🍁', 560, 990, 70, 24),
    ),
  'nubra backend watchword activity content': () =>
    picture(
      638,
      484,
      box(0, 0, 638, 484, '#fffaf0', 32),
      words('输入口令 领取好礼', 319, 90, 38, { ...heading, color: '#8a6a35' }),
    ),
  'nubra backend watchword btn default': () => pill(574, 100, '#f7c25c', '#ee9a3a', '立即兑换'),
  'nubra backend watchword reward btn': () => pill(354, 88, '#f7c25c', '#ee9a3a', '立即查看'),
  'nubra backend watchword reward bg': () =>
    picture(
      638,
      874,
      box(0, 0, 638, 874, { from: '#ffe3b0', to: '#ffffff', angle: 90 }, 32),
      flat('🎉', 254, 40, 130),
      words('恭喜获得', 319, 252, 56, { ...heading, color: tone.red }),
    ),
}
