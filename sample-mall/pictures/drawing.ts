import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** Colours that all pictures of the store share. */
export const tone = {
  ink: '#333333',
  grey: '#999999',
  pale: '#d8d8d8',
  white: '#ffffff',
  green: '#007046',
  /** Takes the place of green in the simplicity look. */
  freshGreen: '#1c9160',
  leaf: '#1f8a5f',
  gold: '#ab8e66',
  sand: '#f3ece0',
  red: '#e5493d',
  orange: '#f59a23',
}

/** One colour, or a run of them from the left at 0 degrees, from the top at 90. */
export type Paint = string | { from: string; to: string; angle?: number }

/** Pictures that are more than an icon, by the words of their file names. */
export type Scenes = Record<string, () => string>

const lucide = dirname(require.resolve('lucide-static/package.json'))

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;')

function paint(fill: Paint) {
  if (typeof fill === 'string') return { fill, definition: '' }
  const { from, to, angle = 90 } = fill
  const id = `run${angle}${from}${to}`.replace(/\W/g, '')
  return {
    fill: `url(#${id})`,
    definition: `<linearGradient id="${id}" gradientTransform="rotate(${angle} 0.5 0.5)"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  }
}

export const picture = (width: number, height: number, ...parts: (string | false | undefined)[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.filter(Boolean).join('')}</svg>`

export function box(x: number, y: number, width: number, height: number, color: Paint, radius = 0) {
  const { fill, definition } = paint(color)
  return `${definition}<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${Math.min(radius, width / 2, height / 2)}" fill="${fill}"/>`
}

export function disc(x: number, y: number, radius: number, color: Paint, opacity = 1) {
  const { fill, definition } = paint(color)
  return `${definition}<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`
}

export function path(outline: string, color: Paint, opacity = 1) {
  const { fill, definition } = paint(color)
  return `${definition}<path d="${outline}" fill="${fill}" opacity="${opacity}"/>`
}

interface Line {
  color?: string
  width?: number
  fill?: string
}

/** A line drawing of the icon set, in a square. */
export function glyph(shape: string, x: number, y: number, size: number, line: Line = {}) {
  const { color = tone.ink, width = 1.75, fill = 'none' } = line
  const drawing = readFileSync(join(lucide, `icons/${shape}.svg`), 'utf8').replace(
    /^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g,
    '',
  )
  return `<g transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>`
}

interface Words {
  color?: string
  weight?: number
  align?: 'start' | 'middle' | 'end'
  spacing?: number
}

/** A line of text on its base line. */
export function words(text: string, x: number, y: number, size: number, look: Words = {}) {
  const { color = tone.ink, weight = 400, align = 'start', spacing = 0 } = look
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${align}" letter-spacing="${spacing}" font-family="PingFang SC, Noto Sans CJK SC, Noto Sans SC, Microsoft YaHei, sans-serif">${escaped(text)}</text>`
}

/** A thing as a picture of itself, named by its emoji, with its shadow under it. */
export function thing(emoji: string, x: number, y: number, size: number, turned = 0) {
  const middle = x + size / 2
  return `<radialGradient id="shade"><stop stop-color="#1c2b22" stop-opacity="0.28"/><stop offset="1" stop-color="#1c2b22" stop-opacity="0"/></radialGradient><ellipse cx="${middle}" cy="${y + size * 0.97}" rx="${size * 0.46}" ry="${size * 0.07}" fill="url(#shade)"/>${flat(emoji, x, y, size, turned)}`
}

/** The same without a shadow, for small ones. */
export const flat = (emoji: string, x: number, y: number, size: number, turned = 0) =>
  `<image href="thing:${escaped(emoji)}" x="${x}" y="${y}" width="${size}" height="${size}" transform="rotate(${turned} ${x + size / 2} ${y + size / 2})"/>`
