import { mkdtempSync, rmSync } from 'node:fs'
import { availableParallelism, tmpdir } from 'node:os'
import { join } from 'node:path'

import { openMall } from './appServer'
import { buildApp, buildEmptyApp } from './bench/emptyApp'
import { compareStarts } from './bench/firstBlock'
import { findLeftovers } from './bench/leftovers'
import { compareLists } from './bench/longList'
import { compareLongPages } from './bench/longPage'
import { findLongRoads } from './bench/longRoads'
import { tapAtRandom } from './bench/randomTaps'
import { memberAddresses } from './bench/remote'
import { callsSentTwice, visitEveryPage } from './bench/visits'
import { Complaint } from './complaint'
import { checkThinly } from './pages/checkThinly'
import { findExamples } from './pages/subjects'
import type { Tour } from './pages/tour'
import { withTour } from './pages/withTour'
import { findOverweight } from './webFiles'

interface Bench {
  party: Tour
  /** A folder that goes with the run. */
  folder: string
  webBuild: string
  address: string
  /** With these, only the addresses that contain one of them are visited. */
  parts: string[]
}

function tell(holds: boolean, line: string, details: string[] = []) {
  console.log([`${holds ? 'holds ' : 'MISSED'}  ${line}`, ...details].join('\n          '))
  if (!holds) process.exitCode = 1
}

const tellRatio = (name: string, [ours, other]: readonly [number, number], limit: number, unit: string) =>
  tell(
    ours / other <= limit,
    `${name}: ${(ours / other).toFixed(2)} times, at most ${limit} wanted (${ours} ${unit} against ${other} ${unit})`,
  )

const tellFinds = (name: string, finds: string[]) => tell(!finds.length, `${name}: ${finds.length}`, finds)

/** In the order in which they are measured. */
const figures: Record<string, (bench: Bench) => Promise<void>> = {
  async start({ party, folder, address }) {
    await buildEmptyApp(join(folder, 'empty'))
    const empty = await openMall({ webBuild: join(folder, 'empty') })
    const { time, weight } = await compareStarts(party.browser, address, empty.address).finally(empty.close)
    tellRatio('start', time, 1.7, 'ms')
    tellRatio('weight', weight, 1.5, 'kB')
  },
  async files({ webBuild }) {
    tellFinds('pages over 300 kB, and heavy packages loaded twice', findOverweight(webBuild))
  },
  async engine({ party, address }) {
    const { drawing, lateFrames } = await compareLongPages(party.browser, address)
    tellRatio('designed page of 300 nodes', drawing, 1, 'ms')
    console.log(`          late frames while it scrolls: ${lateFrames[0]}, on an empty page ${lateFrames[1]}`)
  },
  async list({ party, address }) {
    const views = await compareLists(party.browser, address)
    tellRatio('views of a list of 2,000 rows against one of 200', views, 1, 'views')
  },
  async visits({ party, parts }) {
    const visits = await visitEveryPage(party, memberAddresses(parts))
    const { explained, unexplained, needless } = findLongRoads(visits)
    tell(
      !unexplained.length,
      `pages of more than two round trips in a row, without a reason: ${unexplained.length}`,
      [...unexplained, ...needless, ...explained],
    )
    tellFinds(`calls sent twice by one view, at ${visits.length} addresses`, visits.flatMap(callsSentTwice))
    tellFinds(
      'hidden pages that do not rest',
      visits.flatMap(({ address, unrest }) => unrest.map((doing) => `${address}: ${doing}`)),
    )
  },
  async leftovers({ party, parts }) {
    const { pages, runs, leftovers } = await findLeftovers(party, memberAddresses(parts))
    tellFinds(`views and timers left over after ${pages} pages, in ${runs} runs`, leftovers)
  },
  async thin({ party, parts }) {
    const { openings, failures } = await checkThinly(party, findExamples(parts).examples)
    tellFinds(
      `pages spoilt by a missing field, in ${openings} openings without one field in thirty`,
      failures.map((message) => message.replaceAll(/\n */g, ' ')),
    )
  },
  async taps({ party }) {
    const { taps, troubles } = await tapAtRandom(party)
    tellFinds(`troubles after ${taps} random taps, one call in ten failing`, troubles)
  },
}

export async function run(allWords: string[]) {
  const parts = allWords.filter((word) => word.includes('/'))
  const words = allWords.filter((word) => !word.includes('/'))
  const names = Object.keys(figures)
  if (words.some((word) => !names.includes(word))) {
    throw new Complaint(
      [
        `npm run bench -- FIGURE…          measures these, or all: ${names.join(', ')}`,
        'npm run bench -- FIGURE /PART…    for visits, leftovers and thin: only addresses that contain one of these',
      ].join('\n'),
    )
  }
  const folder = mkdtempSync(join(tmpdir(), 'mall-bench-'))
  const webBuild = process.env.WEB_BUILD ?? join(folder, 'app')
  try {
    if (!process.env.WEB_BUILD) {
      console.log('Building the app …')
      await buildApp(webBuild)
    }
    const { address, close } = await openMall({ webBuild })
    await withTour({ webBuild }, availableParallelism(), async (party) => {
      for (const name of words.length ? words : names)
        await figures[name]?.({ party, folder, webBuild, address, parts })
    }).finally(close)
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
