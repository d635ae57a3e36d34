import { existsSync } from 'node:fs'
import { dirname, join } from 'node:path'

import sharp from 'sharp'

const things = join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets')

export function thingFile(emoji: string) {
  const points = [...emoji].map((character) => character.codePointAt(0)!.toString(16))
  const file = [points, points.filter((point) => point !== 'fe0f'), [...points, 'fe0f']]
    .map((name) => join(things, `${name.join('-')}.webp`))
    .find(existsSync)
  if (!file) throw new Error(`No picture shows ${emoji}`)
  return file
}

const dataAddress = async (emoji: string) =>
  `data:image/png;base64,${(await sharp(thingFile(emoji)).resize(512).png().toBuffer()).toString('base64')}`

/** A drawing as a picture that every phone and browser shows. */
export async function render(drawing: string) {
  const emojis = new Set([...drawing.matchAll(/"thing:([^"]+)"/g)].map((match) => match[1]!))
  let complete = drawing
  for (const emoji of emojis)
    complete = complete.replaceAll(`"thing:${emoji}"`, `"${await dataAddress(emoji)}"`)
  return sharp(Buffer.from(complete), { unlimited: true, density: 144 })
    .webp({ quality: 90, effort: 2 })
    .toBuffer()
}
