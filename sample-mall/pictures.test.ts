/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { drawFile } from './pictures'
import { flat, glyph } from './pictures/drawing'
import { lines, things } from './pictures/icons'
import { thingFile } from './pictures/render'
import { scenes } from './pictures/scenes'

const source = join(__dirname, '../src')

test('every picture that the app names is drawn by the words of its name', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !file.includes('.test.'),
  )
  const names = files.flatMap((file) =>
    [...readFileSync(join(source, file), 'utf8').matchAll(/['"`]([^'"`\n$}]+\.(?:png|jpg|svg))['"`]/g)].map(
      (match) => decodeURIComponent(match[1]!),
    ),
  )
  const own = names.filter((name) => !/^(\.|@\/|https?:)/.test(name))
  expect(own.filter((name) => !drawFile(name))).toEqual([])
})

test('the icon set and the goods have everything that the pictures are made of', () => {
  const drawings = [
    ...lines.map(([, shape]) => glyph(shape, 0, 0, 24)),
    ...things.map(([, emoji]) => flat(emoji, 0, 0, 24)),
    ...Object.values(scenes).map((draw) => draw()),
  ]
  const emojis = new Set(
    drawings.flatMap((drawing) => [...drawing.matchAll(/"thing:([^"]+)"/g)].map((match) => match[1]!)),
  )
  expect(() => [...emojis].map(thingFile)).not.toThrow()
})
