import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'

import { findBundler } from '../bundler'
import { type Example, nameOf } from './example'
import { tour } from './tour'
import { withTour } from './withTour'

const COLUMNS = 6

const style = `
  body { display: inline-grid; grid-template-columns: repeat(var(--columns), 320px); gap: 16px; margin: 0; padding: 16px }
  body { background: #333; color: #fff; font: 14px/18px sans-serif }
  p { height: 36px; margin: 0 0 4px; overflow: hidden; word-break: break-all }
  img { display: block; width: 100% }`

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** Saves the examples side by side as one picture, each under its address. */
export async function saveSheet(path: string, examples: Example[], simplicity: boolean) {
  await withTour({ bundler: await findBundler(), simplicity }, 2, async (party) => {
    const figures = await tour(party, examples, async ({ phone, open }, example) => {
      await open(example, { member: !example.visitor, simplicity }).catch((error: Error) =>
        console.log(`${example.address}: ${error.message}`),
      )
      const picture = await phone.page.screenshot({ style: '.__expo_fast_refresh { display: none }' })
      const caption = escape(nameOf(example).replace(/^\/(subpackages|pages)\/|\/index\b/g, ''))
      return `<div><p>${caption}</p><img src="data:image/png;base64,${picture.toString('base64')}"></div>`
    })
    const sheet = await party.browser.newPage()
    const columns = Math.min(COLUMNS, figures.length)
    await sheet.setContent(
      `<!doctype html><style>${style}</style><body style="--columns: ${columns}">${figures.join('')}`,
    )
    mkdirSync(dirname(path), { recursive: true })
    await sheet.locator('body').screenshot({ path })
  })
}
