import { box, disc, flat, glyph, path, picture, tone, words } from './drawing'
import { rays } from './panels'
import { display, rooms, split } from './rooms'

const CREAM = '#fff3d0'
const gold = { from: '#ffe9b8', to: '#f7c25c' }

/** The prizes of an open box, in a round window over which the play page lays the box. */
export function boxPoster({ title, things }: { title: string; things: string }) {
  const { stand, to, light } = rooms.night
  return picture(
    750,
    1800,
    rays(750, 1800, 'night'),
    words(title, 375, 150, 76, { color: CREAM, weight: 700, align: 'middle', spacing: 4 }),
    box(185, 184, 380, 56, '#ffffff1f', 28),
    words('叫上好友 一起拆惊喜', 375, 222, 27, { color: tone.white, align: 'middle', spacing: 2 }),
    disc(375, 552, 290, light, 0.35),
    disc(375, 552, 244, gold),
    display(split(things), 375, 640, 220, stand, to),
    flat('✨', 60, 330, 80),
    flat('🎈', 626, 310, 96, 12),
    flat('🎉', 36, 690, 88),
    flat('✨', 646, 720, 64),
  )
}

/** A closed box, or one that bursts open. */
export function giftBox({ state }: { state: 'closed' | 'opening' }) {
  const contents =
    state === 'closed'
      ? [
          flat('🎁', 102, 64, 300),
          box(152, 388, 200, 56, tone.red, 28),
          words('点我开盒', 252, 426, 28, { color: tone.white, weight: 700, align: 'middle', spacing: 2 }),
        ]
      : [
          disc(252, 240, 180, tone.white, 0.6),
          flat('🎁', 132, 190, 240, -14),
          flat('🎊', 172, 44, 160),
          flat('✨', 60, 150, 96),
          flat('✨', 352, 170, 96),
        ]
  return picture(505, 505, disc(252, 252, 250, gold), ...contents)
}

export const roundButton = ({ shape }: { shape: string }) =>
  picture(88, 88, disc(44, 44, 40, '#00000066'), glyph(shape, 22, 22, 44, { color: CREAM, width: 2 }))

export const goldButton = (_details: object) =>
  picture(300, 160, box(4, 38, 292, 96, '#c98a2b', 48), box(4, 30, 292, 96, gold, 48))

/** The lines are joined with "|". */
export const boxRules = ({ lines }: { lines: string }) =>
  picture(
    680,
    960,
    box(0, 0, 680, 960, gold, 36),
    box(24, 140, 632, 796, '#fffaf0', 24),
    words('活动规则', 340, 92, 48, { color: '#7a2e0e', weight: 700, align: 'middle', spacing: 4 }),
    ...lines.split('|').map((line, index) => words(line, 60, 220 + index * 72, 28)),
    flat('🎁', 270, 770, 140),
  )

interface Shown {
  thing: string
  name: string
}

const cut = (name: string, length: number) => (name.length > length ? `${name.slice(0, length - 1)}…` : name)

/** What comes out of a box. The picture has to say it all. */
export const prizeSheet = ({ thing, name }: Shown) =>
  picture(
    440,
    440,
    box(0, 0, 440, 440, gold, 36),
    disc(220, 180, 140, tone.white, 0.6),
    flat(thing, 120, 80, 200),
    words(cut(name, 11), 220, 386, 36, { color: '#7a2e0e', weight: 700, align: 'middle' }),
  )

export const cardFace = ({ thing, name }: Shown) =>
  picture(
    194,
    232,
    box(0, 0, 194, 232, '#f7c25c', 16),
    box(5, 5, 184, 222, tone.white, 12),
    flat(thing, 39, 30, 116),
    words(cut(name, 8), 97, 196, 21, { color: '#b8372b', weight: 700, align: 'middle' }),
  )

export const cardBack = ({ thing }: { thing: string }) =>
  picture(
    194,
    232,
    box(0, 0, 194, 232, { from: '#d93a32', to: '#f5694e' }, 16),
    '<rect x="11" y="11" width="172" height="210" rx="10" fill="none" stroke="#ffd27a" stroke-width="2"/>',
    disc(97, 100, 54, gold),
    flat(thing, 61, 64, 72),
    words('翻 我', 97, 196, 24, { color: CREAM, weight: 700, align: 'middle' }),
  )

/** A letter in a red envelope. The page writes the prize on it. */
export const prizeLetter = (_details: object) =>
  picture(
    750,
    815,
    box(125, 400, 500, 250, '#b8372b', 28),
    box(165, 190, 420, 420, '#fffaf0', 24),
    flat('🎉', 290, 150, 170),
    flat('✨', 96, 250, 72),
    flat('✨', 590, 210, 88),
    path('M125 520Q375 610 625 520V622Q625 650 597 650H153Q125 650 125 622Z', {
      from: '#f5694e',
      to: '#d93a32',
    }),
    disc(375, 590, 30, gold),
  )
