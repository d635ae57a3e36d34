import { box, disc, flat, picture, words } from './drawing'
import { display, rooms } from './rooms'

const { from, to, light, stand, text, soft } = rooms.peach
const confetti = ['#f59a23', '#e5493d', '#1f8a5f', '#7c6aa3', '#ffffff']

/** What a member is given on the birthday; the names of the gifts are divided by "|". */
export function birthday({ gifts }: { gifts: string }) {
  const names = gifts.split('|')
  return picture(
    750,
    1420,
    box(0, 0, 750, 1420, { from, to, angle: 70 }),
    disc(375, 570, 330, light, 0.5),
    disc(375, 570, 240, light, 0.6),
    ...Array.from({ length: 28 }, (_, index) =>
      disc(
        (index * 137 + 40) % 750,
        (index * 89 + 60) % 860,
        5 + (index % 4) * 2,
        confetti[index % confetti.length]!,
        0.7,
      ),
    ),
    words('生日快乐', 375, 180, 76, { color: text, weight: 700, align: 'middle', spacing: 8 }),
    words('愿你的每一天，都像今天一样闪亮', 375, 242, 28, { color: soft, align: 'middle', spacing: 2 }),
    display(['🎂', '🎁', '🎈'], 375, 780, 330, stand, to),
    box(60, 930, 630, 120 + names.length * 96, '#ffffff', 32),
    words('你的生日礼', 375, 1000, 34, { color: text, weight: 700, align: 'middle', spacing: 2 }),
    ...names.flatMap((name, index) => [
      box(100, 1040 + index * 96, 550, 76, '#fdf1ea', 38),
      flat(index ? '🎟️' : '🪙', 124, 1054 + index * 96, 48),
      words(name, 196, 1088 + index * 96, 28, { color: text, weight: 500 }),
    ]),
  )
}
