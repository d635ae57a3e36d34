import { join, relative } from 'node:path'

import { serveStatic } from '@hono/node-server/serve-static'
import type { Context } from 'hono'

import { findUpload } from './mall/uploads'
import { tone } from './pictures/drawing'
import { drawIcon } from './pictures/icons'
import { standIn } from './pictures/panels'
import { render } from './pictures/render'
import { drawScene } from './pictures/scenes'
import { shopPictures } from './pictures/shop'
import { tune, tuneAddress } from './pictures/tune'
import { type Domain, refuse } from './wire'

const rendered = new Map<string, Promise<Buffer>>()

/** The words of a file name: "content/note-like_dark@2x.png" is "content note like dark". */
const wordsOf = (file: string) =>
  file
    .replace(/(\.(png|jpg|svg|gif))+$/i, '')
    .replace(/@?2x(-\d)?/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/[\s_／/\-.@()]+/g, ' ')
    .trim()
    .toLowerCase()

/** A picture of the app's own, by its file name; the words in it tell what it shows. */
export function drawFile(file: string) {
  const name = wordsOf(file)
  return drawScene(name) ?? drawIcon(name)
}

function drawAnyFile(file: string) {
  const drawing = drawFile(file)
  if (!drawing) console.warn(`The words of ${file} tell nothing to draw: add a row to pictures/icons.ts`)
  return drawing ?? standIn('image')
}

/** A picture of the mall's own records, as `pictureOf` addresses it. */
function drawShopPicture(kind: string, details: Record<string, string>) {
  const drawing = Object.hasOwn(shopPictures, kind)
    ? shopPictures[kind as keyof typeof shopPictures]
    : refuse(404, `No ${kind} pictures`, 404)
  const { width, height, ...texts } = details
  return drawing({ ...texts, width: Number(width), height: Number(height) } as never)
}

/** The app asks for another size behind the whole address, since real pictures have no query of their own. */
const detailsOf = (context: Context) =>
  Object.fromEntries(new URL(context.req.url.replace(/\?x-oss-process=.*/, '')).searchParams)

function send(context: Context, draw: () => string) {
  const { pathname, search } = new URL(context.req.url)
  const green = context.get('simplicity') ? tone.freshGreen : tone.green
  const address = green + pathname + search
  const picture = rendered.get(address) ?? render(draw().replaceAll(tone.green, green))
  rendered.set(address, picture)
  return picture.then((data) =>
    context.body(new Uint8Array(data), 200, {
      'content-type': 'image/webp',
      'cache-control': 'public, max-age=3600',
    }),
  )
}

const films = serveStatic({
  root: relative(process.cwd(), join(__dirname, 'films')),
  rewriteRequestPath: (path) => path.replace('/pictures/films', ''),
})

export const pictures: Domain = (mall) => {
  mall.get('/pictures/films/*', films)
  mall.get(tuneAddress, (context) => context.body(tune(), 200, { 'content-type': 'audio/wav' }))
  mall.get('/pictures/mall/:kind', (context) =>
    send(context, () => drawShopPicture(context.req.param('kind'), detailsOf(context))),
  )
  mall.get('/pictures/uploads/:id', (context) => {
    const { content, type } = findUpload(Number(context.req.param('id')))
    const headers = { 'content-type': type, 'accept-ranges': 'bytes' }
    // Players ask for a video piece by piece.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(context.req.header('range') ?? '') ?? []
    if (!from) return context.body(new Uint8Array(content), 200, headers)
    const [first, last] = [Number(from), Math.min(Number(to || Infinity), content.length - 1)]
    if (first > last) return context.body(null, 416, { 'content-range': `bytes */${content.length}` })
    return context.body(new Uint8Array(content.subarray(first, last + 1)), 206, {
      ...headers,
      'content-range': `bytes ${first}-${last}/${content.length}`,
    })
  })
  mall.get('/pictures/:folder/:file{.+}', (context) =>
    send(context, () => drawAnyFile(context.req.param('file'))),
  )
}
