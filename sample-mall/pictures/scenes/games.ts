/*
 * Draws the pictures for lucky draws, blind boxes, scratch cards, flip cards and red packets.
 * Three helpers hold the layouts that recur: a ticket with a button, a framed prize card and a
 * red-packet ground; the remaining entries compose shapes directly or call the shared panels.
 * Every entry is a function, so the work happens when a picture is asked for. Parts are painted in
 * the order given, which is why the fade of the red-packet ground comes after its rays and before
 * its heading and envelope. That fade appends "00" to its colour to make it transparent, so the
 * colour must have six hex digits.
 */
import { box, disc, flat, glyph, path, picture, tone, words, type Scenes } from '../drawing'
import { arch, pill, rays, sheet } from '../panels'

/**
 * It is spread where a panel takes both colours and indexed where only one is wanted, so the order
 * matters: the lighter shade comes first. Some drawings below place their shapes by exact sums.
 * The sawtooth strip has 49 teeth of 14 units, which fill its 686 exactly: the first runs from 686
 * to 672 and the last ends at 0, so another width needs another count. The right-hand firework is
 * the left one mirrored, where x becomes 64 - x and the emoji stays inside its 64-unit square.
 */
const gold = ['#f7c25c', '#ee9a3a'] as const

const ticketOffer = (emoji: string, text: string) =>
  picture(
    638,
    374,
    box(0, 0, 638, 374, '#fff1dd', 12),
    flat(emoji, 249, 44, 140),
    box(129, 220, 380, 92, { from: '#f5694e', to: '#d93a32' }, 46),
    words(text, 319, 279, 36, { color: tone.white, weight: 700, align: 'middle' }),
  )

/** A card in a festive frame, which leaves room for a title at the top. */
const prizeFrame = (width: number, height: number, title = '') =>
  picture(
    width,
    height,
    box(0, 0, width, height, { from: '#d93a32', to: '#f5894e', angle: 90 }, 36),
    box(32, 160, width - 64, height - 192, '#fffaf0', 24),
    flat('🎉', 20, 92, 88),
    flat('🎁', width - 108, 92, 88, 12),
    title && words(title, width / 2, 100, 48, { color: '#fff3d0', weight: 700, align: 'middle', spacing: 4 }),
  )

/** It fades into the page below it. */
const redPackageGround = (height: number, into: string, envelope: string) =>
  picture(
    750,
    height,
    rays(750, height, 'festive'),
    box(0, height - 340, 750, 340, { from: `${into}00`, to: into, angle: 90 }),
    words('拼手气红包', 375, 132, 76, { color: '#fff3d0', weight: 700, align: 'middle', spacing: 4 }),
    envelope,
  )

/** Games and campaigns. */
export const games: Scenes = {
  'blind box card bg': () =>
    picture(
      576,
      760,
      box(0, 0, 576, 760, { from: '#ffe6bd', to: '#ffffff', angle: 90 }, 48),
      flat('🎉', 22, 56, 64),
      flat('✨', 494, 56, 60),
    ),
  'blind box cover': () => picture(200, 200, box(0, 0, 200, 200, '#ffffff14', 16)),
  'blind box sellout': () =>
    picture(
      200,
      200,
      box(0, 0, 200, 200, '#f1eeea'),
      glyph('package-open', 58, 34, 84, { color: '#b9b0a6', width: 1.4 }),
      words('已售罄', 100, 162, 28, { color: '#8c8278', weight: 500, align: 'middle', spacing: 2 }),
    ),
  'card collection puzzle title': () => pill(420, 72, ...gold),
  'card collection get card title': () => pill(420, 88, ...gold, '恭喜获得卡片'),
  'card collection send card title': () => pill(420, 88, ...gold, '送给好友'),
  'draw default pointer bg': () =>
    picture(
      180,
      200,
      path('M90 0L112 48H68Z', tone.red),
      disc(90, 100, 68, { from: gold[0], to: gold[1] }),
      disc(90, 100, 56, tone.red),
      words('抽奖', 90, 113, 36, { color: tone.white, weight: 700, align: 'middle' }),
    ),
  'luck draw lotteryer list bg': () => sheet(686, 440, '#fff3e3'),
  'luck draw share btn bg': () => pill(520, 92, '#ffe9b8', gold[0]),
  'luck draw share gift bg': () => picture(120, 120, flat('🎁', 6, 6, 108)),
  'wheel draw reward popup bg': () => prizeFrame(520, 636, '抽奖结果'),
  'lottery code fireworks left': () => picture(64, 64, flat('🎉', 2, 2, 60)),
  'lottery code fireworks right': () =>
    picture(64, 64, `<g transform="matrix(-1 0 0 1 64 0)">${flat('🎉', 2, 2, 60)}</g>`),
  'lucky red package top': () => redPackageGround(1334, '#ffdfc6', flat('🧧', 290, 168, 170, -8)),
  'lucky red package login bg1': () => redPackageGround(1000, '#d93a32', flat('🧧', 165, 230, 420, -8)),
  'lucky red package bg title': () =>
    picture(
      420,
      72,
      box(0, 35, 80, 2, '#f7c25c'),
      box(340, 35, 80, 2, '#f7c25c'),
      words('看看大家的手气', 210, 47, 30, { color: '#b8372b', weight: 700, align: 'middle' }),
    ),
  'lucky red package bg left': () =>
    picture(24, 24, glyph('chevron-right', 0, 0, 24, { color: tone.white, width: 3 })),
  'lucky red package bg button': () => pill(520, 96, '#ffe9b8', gold[0]),
  'lucky red package login btn': () => pill(520, 96, '#ffe9b8', gold[0]),
  'lucky red package red package': () => rays(260, 236, 'festive', '🧧'),
  'lucky red package red package icon': () => picture(120, 120, flat('🧧', 4, 4, 112)),
  'lucky red package 分享图': () => rays(500, 400, 'festive', '🧧'),
  'lucky red package 编组 23': () =>
    picture(
      600,
      720,
      box(0, 0, 600, 720, { from: '#d93a32', to: '#f5894e' }, 36),
      disc(300, 220, 160, tone.white, 0.14),
      flat('🧧', 180, 100, 240, -8),
      words('恭喜获得手气红包', 300, 460, 52, { color: '#ffe9b8', weight: 700, align: 'middle' }),
      words('和好友一起拆，看看谁的手气最好', 300, 516, 28, { color: tone.white, align: 'middle' }),
      box(110, 568, 380, 92, { from: '#ffe9b8', to: gold[0] }, 46),
      words('分享给好友', 300, 627, 36, { color: '#a3281d', weight: 700, align: 'middle' }),
    ),
  'market collection point defalut collected pic': () =>
    picture(120, 120, disc(60, 60, 58, '#fff3dc'), flat('🍁', 18, 18, 84)),
  'market collection point defalut un collected pic': () =>
    picture(120, 120, disc(60, 60, 58, '#ffffff66'), `<g opacity="0.35">${flat('🍁', 18, 18, 84)}</g>`),
  'market flip card flip card share': () => picture(120, 120, flat('💌', 4, 4, 112)),
  'market flip card flip card title': () => pill(420, 72, ...gold),
  'market flip card flip card sawtooth': () =>
    picture(
      686,
      20,
      path(
        `M0 0H686V6${Array.from({ length: 49 }, (_, index) => `L${679 - index * 14} 20L${672 - index * 14} 6`).join('')}Z`,
        '#fff3e3',
      ),
    ),
  'market flip card show highlight': () =>
    picture(
      750,
      1053,
      `<radialGradient id="glow"><stop offset="0.24" stop-color="#ffe9a8" stop-opacity="0"/><stop offset="0.42" stop-color="#ffe9a8" stop-opacity="0.9"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient><circle cx="375" cy="526" r="375" fill="url(#glow)"/>`,
    ),
  'open box open box bg': () => sheet(686, 320, '#fff3e3'),
  'open box invite friend title bg': () => pill(320, 64, ...gold),
  'scratch card default reward picture': () => prizeFrame(638, 832),
  'scratch card scratch ticket bg': () =>
    picture(
      686,
      422,
      box(0, 0, 686, 422, { from: gold[0], to: gold[1] }, 24),
      box(24, 24, 638, 374, '#fff6e6', 12),
    ),
  'scratch card scratch ticket mask small': () =>
    picture(
      638,
      374,
      box(0, 0, 638, 374, { from: '#c9ced1', to: '#e6e9eb', angle: 30 }, 12),
      words('刮开有惊喜', 319, 204, 44, { color: '#8d969b', weight: 700, align: 'middle', spacing: 6 }),
    ),
  'scratch card scratch ticket normal': () =>
    picture(638, 374, box(0, 0, 638, 374, { from: '#66737a', to: '#849096', angle: 30 }, 12)),
  'scratch card scratch ticket reward': () =>
    picture(750, 508, box(32, 44, 686, 446, '#fff3e3', 24), flat('🏆', 220, 74, 56)),
  'scratch card scratch ticket share': () => ticketOffer('💌', '分享得刮奖机会'),
  'scratch card scratch ticket start': () => ticketOffer('🎁', '开始刮奖'),
  'self crediting scan credit success': () => arch(686, 260, 'green', '🪙🎉'),
  'slot machine gift': () => picture(88, 88, flat('🎁', 2, 2, 84)),
  'reward image': () => picture(240, 200, flat('🎉', 0, 70, 84, -12), flat('🎁', 50, 24, 160)),
  'share page activity content header': () => pill(420, 72, ...gold),
}
