import { box, disc, flat, path, picture, tone, words, type Scenes } from '../drawing'
import { arch, ground, pill, rays, standIn, sheet } from '../panels'

const gold = ['#f7c25c', '#ee9a3a'] as const

const ticketOffer = (text: string) =>
  picture(
    638,
    374,
    box(0, 0, 638, 374, '#fff1dd', 12),
    words(text, 319, 204, 44, { color: '#c9722c', weight: 700, align: 'middle' }),
  )

/** Games and campaigns. */
export const games: Scenes = {
  'blind box cover': () => picture(200, 200, box(0, 0, 200, 200, '#ffffff14', 16)),
  'blind box sellout': () => standIn('package-open'),
  'card collection content': () => ground(750, 1100, 'festive'),
  'card collection help bg': () => sheet(606, 600, '#fff6e6'),
  'card collection bubble': () =>
    picture(
      320,
      80,
      path('M20 0H300Q320 0 320 20V60Q320 80 300 80H20Q0 80 0 60V50L-16 40L0 30V20Q0 0 20 0Z', '#fff1dd'),
    ),
  'card collection light': () => rays(750, 900, 'festive'),
  'card collection puzzle title': () => pill(420, 72, ...gold),
  'card collection get card title': () => pill(420, 88, ...gold, '恭喜获得卡片'),
  'card collection send card title': () => pill(420, 88, ...gold, '送给好友'),
  'draw default pointer bg': () =>
    picture(
      180,
      200,
      path('M90 0L118 60H62Z', '#f7c25c'),
      disc(90, 116, 76, { from: gold[0], to: gold[1] }),
      disc(90, 116, 62, tone.red),
      words('抽奖', 90, 130, 40, { color: tone.white, weight: 700, align: 'middle' }),
    ),
  'luck draw lotteryer list bg': () => sheet(686, 420, '#fff3e3'),
  'luck draw share btn bg': () => pill(320, 88, ...gold, '分享得机会'),
  'luck draw share gift bg': () => picture(120, 120, flat('🎁', 6, 6, 108)),
  'wheel draw reward popup bg': () => sheet(520, 636),
  'lottery code popup top': () => arch(654, 300, 'festive', '🎰🎁🎉'),
  'lottery code fireworks left': () => picture(64, 64, flat('🎉', 2, 2, 60)),
  'lottery code fireworks right': () =>
    picture(64, 64, `<g transform="matrix(-1 0 0 1 64 0)">${flat('🎉', 2, 2, 60)}</g>`),
  'lucky red package top': () => rays(750, 1334, 'festive', '🧧'),
  'lucky red package login bg1': () => rays(750, 1000, 'festive', '🧧'),
  'lucky red package bg title': () => pill(420, 72, ...gold),
  'lucky red package bg button': () => pill(520, 96, ...gold),
  'lucky red package login btn': () => pill(520, 96, ...gold),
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
  'market collection point collection point new background': () => rays(750, 1624, 'green'),
  'market collection point defalut collected pic': () =>
    picture(120, 120, disc(60, 60, 58, '#fff3dc'), flat('🍁', 18, 18, 84)),
  'market collection point defalut un collected pic': () =>
    picture(120, 120, disc(60, 60, 58, '#ffffff66'), `<g opacity="0.35">${flat('🍁', 18, 18, 84)}</g>`),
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
      `<radialGradient id="glow"><stop stop-color="#ffe9a8" stop-opacity="0.9"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient><circle cx="375" cy="526" r="375" fill="url(#glow)"/>`,
    ),
  'nubra backend share page activity default background picture': () => rays(750, 1624, 'festive', '🎁'),
  'open box open box bg': () => sheet(686, 320, '#fff3e3'),
  'open box invite friend title bg': () => pill(320, 64, ...gold),
  'scratch card default reward picture': () => ground(400, 300, 'festive', '🎁'),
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
  'scratch card scratch ticket normal': () => picture(638, 374, box(0, 0, 638, 374, '#e9ecee', 12)),
  'scratch card scratch ticket reward': () => rays(750, 508, 'festive'),
  'scratch card scratch ticket share': () => ticketOffer('分享得刮奖机会'),
  'scratch card scratch ticket start': () => ticketOffer('积分兑换刮奖机会'),
  'self crediting scan credit success': () => arch(686, 260, 'green', '🪙🎉'),
  'share page activity content header': () => pill(420, 72, ...gold),
}
