/*
 * Draws the pieces of card collections and lottery popups from boxes, emoji and words, and hands
 * the two full page grounds to the shared stage helper. The entries are functions that run on
 * request. Later parts are painted over earlier ones, so each ground comes before what lies on it.
 */
import { box, disc, flat, path, picture, type Scenes, words } from '../drawing'
import { stage } from '../gamePictures'

/** Beams that fade out, behind a card. */
function light() {
  // Twelve wedges, 30 degrees apart, turn about the centre at 375, 450. Each is about 15 degrees
  // wide, which leaves gaps of about the same size between them.
  const beams = Array.from(
    { length: 12 },
    (_, index) =>
      `<path d="M375 450L325 60H425Z" fill="url(#beam)" transform="rotate(${index * 30} 375 450)"/>`,
  )
  // The gradient shares the beams' centre in user space, so turning a beam keeps its fade in
  // place. It is solid up to 150 units (0.4 of 375) and clear at 375, which hides the wedges' flat
  // ends at 390.
  return picture(
    750,
    900,
    '<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="375" cy="450" r="375"><stop offset="0.4" stop-color="#ffd66b"/><stop offset="1" stop-color="#ffd66b" stop-opacity="0"/></radialGradient>',
    ...beams,
  )
}

/** Card collections, lottery codes and stamp cards. */
export const campaigns: Scenes = {
  'card collection content': () =>
    picture(
      750,
      716,
      box(74, 96, 604, 604, { from: '#ffe2a8', to: '#f7b955' }, 36),
      box(96, 118, 560, 560, '#fffaf0', 24),
      words('集齐全部碎片 合成兑换好礼', 375, 52, 28, { color: '#ffe9cf', align: 'middle', spacing: 3 }),
    ),
  'card collection help bg': () =>
    picture(
      606,
      600,
      box(0, 0, 606, 600, { from: '#fffaf0', to: '#ffe3b8' }, 32),
      disc(303, 300, 92, '#ffffff', 0.7),
      flat('🎁', 223, 214, 160),
      flat('✨', 130, 250, 64),
      flat('🎉', 410, 256, 72),
    ),
  'card collection bubble': () =>
    picture(392, 80, box(14, 0, 378, 80, '#ffffff', 24), path('M16 24L0 34L16 50Z', '#ffffff')),
  'card collection light': light,
  'card collection strategy': () => picture(88, 88, flat('🧩', 2, 2, 84)),
  'card collection gift': () =>
    picture(
      144,
      144,
      flat('🎁', 20, 0, 104),
      box(18, 98, 108, 42, '#fff3d0', 21),
      words('奖品', 72, 130, 28, { color: '#c9402f', weight: 700, align: 'middle' }),
    ),
  'lottery code popup top': () =>
    picture(
      654,
      240,
      box(0, 0, 654, 240, { from: '#ffdfb0', to: '#ffffff' }),
      flat('🎉', 44, 44, 96),
      flat('🎁', 516, 48, 92, 12),
    ),
  'market collection point collection point new background': () =>
    stage({
      title: '集点有礼',
      line: '消费集点 好礼随心换',
      room: 'green',
      things: '🍁🎁',
      foot: '#f6f6f6',
    }),
  'nubra backend share page activity default background picture': () =>
    stage({
      title: '分享有礼',
      line: '好友来看 你就有礼',
      room: 'festive',
      things: '💌🎁',
      top: 180,
      height: 1400,
    }),
}
