/*
 * Draws the stages of the red-packet game: title, countdown, time bar, packets, reward and closing
 * notices. Two helpers return functions, so calling them in the table only fixes their text. The
 * open packet depends on painting order: back, coin, then the front pocket, whose curved edge
 * hides the coin's lower rim.
 */
import { box, disc, flat, path, picture, tone, words, type Scenes } from '../drawing'

/**
 * Shared by the countdown discs, the packet's seal and the replay button.
 */
const gold = { from: '#ffe9b8', to: '#f7c25c', angle: 90 }
/**
 * Shared by both packets and the reward frame, so they change colour together.
 */
const red = { from: '#e8362c', to: '#b81f1a', angle: 90 }
/**
 * The const assertion keeps "middle" a literal type instead of widening it to string.
 */
const bold = { weight: 700, align: 'middle' } as const

/**
 * The outer disc is a faint halo, 18 units wider than the gold one on every side.
 */
const count = (number: number) => () =>
  picture(
    240,
    240,
    disc(120, 120, 118, tone.white, 0.25),
    disc(120, 120, 100, gold),
    words(String(number), 120, 168, 136, { color: '#c22a20', ...bold }),
  )

/**
 * Card, disc, emoji and both lines are centred on x 375; the emoji's 285 + 90 and 90 + 90 put its
 * middle on the disc's centre.
 */
const notice = (emoji: string, title: string, line: string) => () =>
  picture(
    750,
    520,
    box(95, 0, 560, 520, '#fffaf0', 36),
    disc(375, 180, 124, '#ffe7c2'),
    flat(emoji, 285, 90, 180),
    words(title, 375, 386, 44, { color: '#b8372b', ...bold }),
    words(line, 375, 446, 26, { color: '#a98a6c', align: 'middle' }),
  )

/** The red-packet rain. */
export const rain: Scenes = {
  'packet rain ready title': () =>
    picture(
      560,
      160,
      words('红包雨即将开始', 280, 72, 60, { color: tone.white, spacing: 4, ...bold }),
      words('点中红包 赢取好礼', 280, 136, 30, { color: '#fff3d0', align: 'middle', spacing: 4 }),
    ),
  'packet rain count 1': count(1),
  'packet rain count 2': count(2),
  'packet rain count 3': count(3),
  'packet rain time line': () =>
    picture(
      400,
      24,
      box(0, 0, 400, 24, '#f7c25c'),
      ...Array.from({ length: 17 }, (_, index) => path(`M${index * 24} 24l12-24h10l-12 24Z`, '#ee9a3a')),
    ),
  'packet rain time light': () =>
    picture(80, 24, box(0, 0, 80, 24, { from: '#ffffff00', to: '#ffffff', angle: 0 })),
  'packet rain envelope': () =>
    picture(
      142,
      200,
      box(0, 0, 142, 200, '#ffe9b8', 16),
      box(4, 4, 134, 192, red, 13),
      path('M4 17Q4 4 17 4H125Q138 4 138 17V62Q71 112 4 62Z', '#f55a42'),
      disc(71, 88, 28, gold),
      words('开', 71, 100, 32, { color: '#b81f1a', ...bold }),
    ),
  'packet rain envelope open': () =>
    picture(
      142,
      200,
      path('M4 66L71 14L138 66V120H4Z', '#a31b16'),
      flat('🪙', 23, 6, 96),
      path('M2 68Q71 128 140 68V184Q140 198 126 198H16Q2 198 2 184Z', '#ffe9b8'),
      path('M6 76Q71 132 136 76V182Q136 194 124 194H18Q6 194 6 182Z', red),
      words('福', 71, 166, 44, { color: '#ffe9b8', ...bold }),
    ),
  'packet rain reward frame': () =>
    picture(
      560,
      760,
      box(0, 0, 560, 760, red, 36),
      path('M0 36Q0 0 36 0H524Q560 0 560 36V220Q280 400 0 220Z', '#f55a42'),
      flat('🪙', 36, 400, 72, -18),
      flat('🪙', 456, 330, 64, 16),
    ),
  'packet rain again': () =>
    picture(
      380,
      92,
      box(0, 0, 380, 92, gold, 46),
      words('再来一次', 190, 59, 36, { color: '#a3281d', ...bold }),
    ),
  'packet rain not started': notice('⏰', '活动未开始', '红包正在路上，敬请期待'),
  'packet rain ended': notice('🌈', '活动已结束', '雨停啦，下一场再见'),
  'packet rain no chances': notice('🧧', '抽奖次数已用完', '感谢参与，下次再来'),
}
