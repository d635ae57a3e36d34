import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { openMall } from './appServer'
import { buildApp, buildEmptyApp } from './bench/emptyApp'
import { compareStarts } from './bench/firstBlock'
import { compareLists } from './bench/longList'
import { compareLongPages } from './bench/longPage'
import { tapAtRandom } from './bench/randomTaps'
import { findRepeatedCalls } from './bench/repeatedCalls'
import { openBrowser } from './browser'

const tellRatio = (name: string, [ours, other]: readonly [number, number], limit: number, unit: string) =>
  console.log(
    `${name}: ${(ours / other).toFixed(2)} times, at most ${limit} wanted (${ours} ${unit} against ${other} ${unit})`,
  )

const tellFinds = (name: string, finds: string[]) =>
  console.log([`${name}: ${finds.length}, none wanted`, ...finds].join('\n    '))

export async function run() {
  const folder = mkdtempSync(join(tmpdir(), 'mall-bench-'))
  const builds = { app: join(folder, 'app'), empty: join(folder, 'empty') }
  const browser = await openBrowser()
  try {
    console.log('Building the app, and an empty one of the same packages …')
    await buildApp(builds.app)
    await buildEmptyApp(builds.empty)
    const app = await openMall({ webBuild: builds.app })
    const empty = await openMall({ webBuild: builds.empty })

    const { time, weight } = await compareStarts(browser, app.address, empty.address)
    tellRatio('start', time, 2, 'ms')
    tellRatio('weight', weight, 1.5, 'kB')

    const { drawing, lateFrames } = await compareLongPages(browser, app.address)
    tellRatio('designed page of 300 nodes', drawing, 1.3, 'ms')
    console.log(`    late frames while it scrolls: ${lateFrames[0]}, on an empty page ${lateFrames[1]}`)

    const views = await compareLists(browser, app.address)
    tellRatio('views of a list of 2,000 rows against one of 200', views, 1, 'views')

    const { pages, repeated } = await findRepeatedCalls(browser, app.address)
    tellFinds(`calls sent twice by one view, on ${pages} pages`, repeated)

    const { taps, troubles } = await tapAtRandom(browser, app.address)
    tellFinds(`troubles after ${taps} random taps, one call in ten failing`, troubles)
    app.close()
    empty.close()
  } finally {
    await browser.close()
    rmSync(folder, { recursive: true, force: true })
  }
}
