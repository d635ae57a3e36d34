import { box, disc, flat, glyph, path, picture, thing, tone, words } from './drawing'
import { display, type Room, rooms, split } from './rooms'

/** A coloured ground for a card or the top of a page, with a thing at its right end where there is room. */
export function ground(width: number, height: number, room: Room, emoji = '', radius = 0) {
  const { from, to, light } = rooms[room]
  const size = height * 0.62
  return picture(
    width,
    height,
    `<clipPath id="edge">${box(0, 0, width, height, '#000000', radius)}</clipPath>`,
    `<g clip-path="url(#edge)">`,
    box(0, 0, width, height, { from, to, angle: 25 }),
    disc(width * 0.84, height * 0.3, height * 0.72, light, 0.35),
    disc(width * 0.94, height * 0.05, height * 0.5, light, 0.35),
    emoji && thing(emoji, width - size - height * 0.1, height * 0.24, size),
    '</g>',
  )
}

/** The upper end of a popup: things in a coloured arch. */
export function arch(width: number, height: number, room: Room, emojis: string) {
  const { from, to, light, stand } = rooms[room]
  return picture(
    width,
    height,
    path(
      `M0 24 Q0 0 24 0 H${width - 24} Q${width} 0 ${width} 24 V${height * 0.82} Q${width / 2} ${height * 1.16} 0 ${height * 0.82}Z`,
      {
        from,
        to,
        angle: 60,
      },
    ),
    disc(width / 2, height * 0.42, height * 0.42, light, 0.45),
    emojis && display(split(emojis), width / 2, height * 0.76, height * 0.5, stand, to),
  )
}

/** A white card with a notch at each side, below its title. */
export function paper(width: number, height: number, notch: number, color = '#ffffff') {
  const radius = 14
  return picture(
    width,
    height,
    path(
      `M24 0H${width - 24}Q${width} 0 ${width} 24V${notch - radius}a${radius} ${radius} 0 0 0 0 ${radius * 2}V${height - 24}Q${width} ${height} ${width - 24} ${height}H24Q0 ${height} 0 ${height - 24}V${notch + radius}a${radius} ${radius} 0 0 0 0 ${-radius * 2}V24Q0 0 24 0Z`,
      color,
    ),
  )
}

/** A coupon: what it is worth stands left or right of the tear, which is a share of the width from the left. */
export function ticket(width: number, height: number, tear: number, color = '#ffffff') {
  const x = width * tear
  const notch = 10
  return picture(
    width,
    height,
    path(
      `M12 0H${x - notch}a${notch} ${notch} 0 0 0 ${notch * 2} 0H${width - 12}Q${width} 0 ${width} 12V${height - 12}Q${width} ${height} ${width - 12} ${height}H${x + notch}a${notch} ${notch} 0 0 0 ${-notch * 2} 0H12Q0 ${height} 0 ${height - 12}V12Q0 0 12 0Z`,
      color,
    ),
  )
}

/** A button or the ground of a title. Its words are the page's own unless given. */
export function pill(width: number, height: number, from: string, to: string, text = '') {
  return picture(
    width,
    height,
    box(0, 0, width, height, { from, to, angle: 0 }, height),
    text &&
      words(text, width / 2, height * 0.66, height * 0.44, {
        color: tone.white,
        weight: 500,
        align: 'middle',
      }),
  )
}

/** A small label with its own words. */
export function label(text: string, from: string, to: string, color: string = tone.white) {
  const width = text.length * 22 + 20
  return picture(
    width,
    32,
    box(0, 0, width, 32, { from, to, angle: 0 }, 6),
    words(text, width / 2, 24, 22, { color, weight: 500, align: 'middle' }),
  )
}

export function stamp(text: string, color: string) {
  const rings = [70, 60].map((radius) => `<circle cx="80" cy="80" r="${radius}"/>`).join('')
  return picture(
    160,
    160,
    `<g transform="rotate(-18 80 80)" opacity="0.75"><g fill="none" stroke="${color}" stroke-width="3">${rings}</g>`,
    words(text, 80, 90, text.length > 3 ? 24 : 30, { color, weight: 700, align: 'middle' }),
    '</g>',
  )
}

/** A sheet for a page's own words. */
export const sheet = (width: number, height: number, color = tone.white, radius = 24) =>
  picture(width, height, box(0, 0, width, height, color, radius))

/** What stands where there is nothing to show. */
export function nothing(emoji: string) {
  return picture(
    256,
    256,
    disc(128, 124, 96, { from: '#f4f7f5', to: '#dfe9e3' }),
    disc(38, 62, 8, '#dfe9e3'),
    disc(222, 84, 12, '#e9efe9'),
    disc(214, 190, 6, '#d3e2d9'),
    `<g opacity="0.9">${thing(emoji, 68, 62, 120)}</g>`,
  )
}

/** What stands for a picture that a record lacks. */
export function standIn(shape: string, width = 200, height = 200) {
  const size = Math.min(width, height) * 0.38
  return picture(
    width,
    height,
    box(0, 0, width, height, '#eef2ef'),
    glyph(shape, (width - size) / 2, (height - size) / 2, size, { color: '#b4c4bb', width: 1.5 }),
  )
}

/** A face without features. */
export const nobody = () =>
  picture(
    200,
    200,
    box(0, 0, 200, 200, '#e3ebe6'),
    disc(100, 80, 34, '#a9bdb2'),
    path('M30 200a70 70 0 0 1 140 0Z', '#a9bdb2'),
  )

interface Greeting {
  title: string
  line: string
  things: string
  room: Room
  button?: string
}

/** A whole screen, for a new member or for an advert at the start. */
export function greeting({ title, line, things, room, button }: Greeting) {
  const { from, to, light, stand, text, soft } = rooms[room]
  return picture(
    750,
    1624,
    box(0, 0, 750, 1624, { from, to, angle: 70 }),
    disc(375, 640, 340, light, 0.4),
    disc(375, 640, 250, light, 0.5),
    display(split(things), 375, 820, 330, stand, to),
    words(title, 375, 1160, 60, { color: text, weight: 700, align: 'middle', spacing: 4 }),
    words(line, 375, 1232, 32, { color: soft, align: 'middle', spacing: 2 }),
    button && box(235, 1320, 280, 84, text, 42),
    button && words(button, 375, 1373, 30, { color: from, weight: 500, align: 'middle', spacing: 2 }),
  )
}

/** A festive sheet for a game: a thing in rays. */
export function rays(width: number, height: number, room: Room, emoji = '', title = '') {
  const { from, to, light } = rooms[room]
  const x = width / 2
  const y = height * 0.4
  const far = Math.max(width, height)
  const beams = Array.from({ length: 12 }, (_, index) => {
    const angle = (index * Math.PI) / 6
    const edge = (turn: number) => `${x + far * Math.cos(angle + turn)} ${y + far * Math.sin(angle + turn)}`
    return path(`M${x} ${y}L${edge(-0.13)}L${edge(0.13)}Z`, light, 0.16)
  })
  const size = Math.min(width, height) * 0.46
  return picture(
    width,
    height,
    box(0, 0, width, height, { from, to, angle: 90 }),
    ...beams,
    emoji && flat(emoji, x - size / 2, y - size / 2, size),
    title && words(title, x, 104, 52, { color: tone.white, weight: 700, align: 'middle', spacing: 4 }),
  )
}
