/*
 * Draws the backgrounds and edge pieces of pages, cards and popups. Most entries only choose a
 * size, room and emoji for a shared panel; local helpers cover fading strips, triangles, title
 * flourishes and gift cards. Some pieces rely on the picture's bounds to cut them: the order
 * sheet's box is 72 high in a 24-high picture, so only its rounded top shows. The gift cards keep
 * a 260-high arch at either height, so just the plain part below it grows or shrinks.
 */
import { banner } from '../adverts'
import { box, disc, path, picture, tone, type Scenes } from '../drawing'
import { arch, ground, paper } from '../panels'

/** A strip that fades to the right. */
const shade = (width: number, height: number) =>
  picture(
    width,
    height,
    `<linearGradient id="fade"><stop stop-opacity="0"/><stop offset="1" stop-opacity="0.08"/></linearGradient><rect width="${width}" height="${height}" fill="url(#fade)"/>`,
  )

/**
 * Both forms fill the whole picture. At 24 by 12 the default path is "M0 12H24L12 0Z", with its
 * tip at the top; at 24 by 14 with down set it is "M0 0H24L12 14Z", with its tip at the bottom.
 */
const triangle = (width: number, height: number, color: string, down = false) =>
  picture(
    width,
    height,
    path(down ? `M0 0H${width}L${width / 2} ${height}Z` : `M0 ${height}H${width}L${width / 2} 0Z`, color),
  )

/** Fine lines at both sides of a title. */
const flourish = () =>
  picture(
    420,
    60,
    box(10, 29, 100, 2, { from: '#ab8e6600', to: tone.gold, angle: 0 }),
    disc(118, 30, 5, tone.gold),
    disc(302, 30, 5, tone.gold),
    box(310, 29, 100, 2, { from: tone.gold, to: '#ab8e6600', angle: 0 }),
  )

/** A card with presents at its top. */
const gift = (height: number) =>
  picture(590, height, box(0, 0, 590, height, '#eef6f1', 24), arch(590, 260, 'green', '🎁'))

/** The grounds of pages, cards and popups. */
export const pages: Scenes = {
  // Entries that pass sizes are wrapped in an arrow function, so that the call waits until the
  // picture is wanted. The flourish takes no arguments and is handed over as it is, without
  // calling it.
  bg: () => ground(750, 440, 'green', '📅'),
  'bg balance item': () => ground(686, 260, 'green', '', 16),
  'bg member card benefits': flourish,
  'bg member card detail': flourish,
  'bg service phone': () => ground(750, 380, 'mist', '📞'),
  'bg withdraw card': () => ground(750, 440, 'green'),
  // The rounded edge of the white sheet below an order's status.
  'order detail top': () => picture(750, 24, box(0, 0, 750, 72, '#ffffff', 24)),
  'pay bg': () => ground(750, 420, 'green'),
  'point exchange details top': () => ground(750, 380, 'green', '🧧'),
  'point exchange top bg': () => ground(686, 250, 'green', '🧧', 24),
  'self crediting main bg': () =>
    banner({
      title: '小票变积分',
      line: '每一笔消费 都算数',
      things: '🧾🪙',
      room: 'green',
      width: 750,
      height: 560,
      foot: 280,
    }),
  '积分明细 卡片': () => ground(686, 280, 'green', '🪙', 16),
  'mall activity activity calendar bg': () => ground(334, 160, 'green', '📅', 16),
  'mall activity activity calendar bg mime': () => ground(334, 160, 'festive', '🎫', 16),
  'mall activity activity bg mime log': () => ground(686, 160, 'green', '📅', 16),
  'mall activity activity calendar bg log': () => ground(686, 160, 'festive', '🎫', 16),
  'merchant guide brand background': () => ground(750, 1200, 'mist'),
  'address bottom bar': () =>
    picture(
      750,
      6,
      ...Array.from({ length: 19 }, (_, index) =>
        path(`M${index * 42} 0h22l-6 6h-22z`, index % 2 ? tone.gold : tone.leaf),
      ),
    ),
  'category horizontal bar shadow': () => shade(16, 88),
  'category secondary bar shadow': () => shade(16, 48),
  'icon order shadow': () => shade(16, 160),
  'popularize cube popularize cube mask bezier': () =>
    picture(750, 223, path('M0 30Q375 270 750 30V223H0Z', tone.white)),
  'popularize cube popularize cube mask radius': () =>
    picture(750, 56, path('M0 56Q0 0 56 0H694Q750 0 750 56Z', tone.white)),
  // The call reaches the helper above, not this entry, because an object key creates no variable;
  // the shared name causes no recursion.
  triangle: () => triangle(24, 12, tone.white),
  'icon amount triangle': () => triangle(24, 12, tone.white),
  'icon triangle down': () => triangle(24, 14, tone.ink, true),
  'code card': () => paper(570, 718, 190),
  'bg consum coupon': () => paper(570, 718, 190),
  'bg reserve service qrcode': () => paper(570, 718, 190),
  'bg reserve service qrcode new': () => paper(570, 718, 190),
  'value card qr code bg': () => paper(570, 718, 190),
  'complete profile reward bg': () => gift(740),
  'complete profile reward small bg': () => gift(508),
  'complete profile popup header': () => arch(600, 240, 'green', '📝🎁'),
  'force update bg': () => arch(600, 280, 'green', '🚀'),
  'subsite change title bg': () => arch(600, 200, 'green', '🏬'),
  'icon popup title left': () =>
    picture(96, 48, disc(20, 24, 5, '#ffffff99'), disc(44, 24, 8, '#ffffffcc'), disc(74, 24, 12, tone.white)),
  'icon popup title right': () =>
    picture(96, 48, disc(22, 24, 12, tone.white), disc(52, 24, 8, '#ffffffcc'), disc(76, 24, 5, '#ffffff99')),
  'icon popup footer': () => picture(600, 60, path('M0 40Q150 0 300 30T600 20V60H0Z', '#e1efe8')),
  'icon simplycity popup footer': () => picture(600, 60, path('M0 40Q150 0 300 30T600 20V60H0Z', '#f0f0f0')),
}
