import { box, disc, flat, path, picture, tone, words } from './drawing'
import { type Room, rooms } from './rooms'

/** The lid, the lit side and the shaded side. */
const papers = {
  red: ['#ff9a7a', '#f2604a', '#cf3f35'],
  violet: ['#c3aaf5', '#9a78e0', '#7657bd'],
  green: ['#7fd0ac', '#3da57c', '#257f5c'],
  gold: ['#ffe09a', '#f5b94e', '#dc9430'],
  blue: ['#9fd3f2', '#5aaae0', '#3c84bd'],
} as const

export type Paper = keyof typeof papers

interface SealedBox {
  paper: Paper
  /** Printed on its side. */
  thing: string
  /** Without it, the box stands on no ground. */
  room?: Room
}

export function sealedBox({ paper, thing, room }: SealedBox) {
  const [lid, lit, shaded] = papers[paper]
  return picture(
    500,
    500,
    room && box(0, 0, 500, 500, { from: rooms[room].from, to: rooms[room].to, angle: 60 }),
    room ? disc(250, 250, 216, rooms[room].light, 0.6) : disc(250, 250, 240, '#ffe9a8', 0.14),
    '<ellipse cx="250" cy="408" rx="170" ry="40" fill="#000000" opacity="0.1"/>',
    path('M100 160L250 215V435L100 380Z', lit),
    path('M400 160L250 215V435L400 380Z', shaded),
    path('M250 105L400 160L250 215L100 160Z', lid),
    path('M160 138L190 127L340 182L310 193ZM310 127L340 138L190 193L160 182Z', '#fff6e0'),
    `<g transform="matrix(1 0.367 0 1 100 160)">${words('?', 75, 162, 150, { color: tone.white, weight: 700, align: 'middle' })}</g>`,
    `<g transform="matrix(1 -0.367 0 1 250 215)">${disc(75, 112, 56, '#fff6e0')}${flat(thing, 33, 70, 84)}</g>`,
    flat('🎀', 196, 84, 108),
    flat('✨', 384, 64, 68),
  )
}

interface RuleSheet {
  title: string
  /** Joined with "|"; each is a heading and its lines, joined with "/". */
  rules: string
  room: Room
}

/** Numbered rules on a card, longer than a screen. */
export function ruleSheet({ title, rules, room }: RuleSheet) {
  const { from, to, text } = rooms[room]
  const rows = rules.split('|').map((rule) => rule.split('/'))
  const height = 340 + rows.length * 220
  return picture(
    750,
    height,
    box(0, 0, 750, height, { from, to, angle: 90 }),
    words(title, 375, 140, 60, { color: text, weight: 700, align: 'middle', spacing: 4 }),
    box(40, 220, 670, height - 280, '#fffaf0', 32),
    ...rows.flatMap(([heading = '', ...lines], index) => {
      const top = 300 + index * 220
      return [
        disc(104, top, 24, from),
        words(String(index + 1), 104, top + 10, 28, { color: tone.white, weight: 700, align: 'middle' }),
        words(heading, 148, top + 12, 34, { weight: 700 }),
        ...lines.map((line, row) => words(line, 148, top + 68 + row * 46, 28, { color: '#666666' })),
      ]
    }),
  )
}
