import type { Example } from '../pages/example'
import { inspect } from '../pages/inspect'
import { allSubjects, findExamples } from '../pages/subjects'
import { type Tour, tour, type Tourist } from '../pages/tour'

const WALKS = 200
const TAPS = 50
const TAPS_BETWEEN_CHECKS = 25
/** How long a page may look wrong after a tap. The longest animation of a game is shorter. */
const PATIENCE = 10_000

/** The same numbers at every run, so that what it finds can be found again. */
function randomNumbers(seed: number) {
  let state = (seed * 2654435761) % 2147483647
  return () => {
    state = (state * 48271) % 2147483647
    return state / 2147483647
  }
}

/** The subjects take turns, and each begins on another of its pages every time. */
function planWalks() {
  const subjects = allSubjects()
    .filter((subject) => subject !== 'kit')
    .map((subject) => findExamples([subject]).examples)
  const rounds = Math.ceil(WALKS / subjects.length)
  return Array.from({ length: WALKS }, (_, walk) => {
    const examples = subjects[walk % subjects.length]!
    const round = Math.floor(walk / subjects.length)
    return { seed: walk + 1, example: examples[Math.floor((round * examples.length) / rounds)]! }
  })
}

async function tapAround(
  { phone, open, troubles }: Tourist,
  { seed, example }: { seed: number; example: Example },
) {
  const { page } = phone
  const random = randomNumbers(seed)
  const luck = randomNumbers(WALKS + seed)
  const start = example.from ?? example.address
  const finds: string[] = []
  await open({ address: start }, { member: !example.visitor && seed % 5 > 0, fails: () => luck() < 0.1 })

  const { width, height } = page.viewportSize() ?? { width: 390, height: 844 }
  for (let tap = 1; tap <= TAPS; tap += 1) {
    await page.touchscreen.tap(random() * width, random() * height)
    if (tap % TAPS_BETWEEN_CHECKS > 0) continue
    let faults: string[] = []
    const latest = Date.now() + PATIENCE
    do {
      await phone.settle()
      faults = await inspect(page)
    } while (faults.length && Date.now() < latest)
    finds.push(...faults.map((fault) => `${fault} on ${page.url().replace(/^.+?\/\/[^/]+/, '')}`))
  }
  const others = page
    .context()
    .pages()
    .filter((other) => other !== page)
  await Promise.all(others.map((other) => other.close()))
  finds.push(...(await troubles()).filter((trouble) => trouble.startsWith('uncaught')))
  return [...new Set(finds)].map((find) => `${find.slice(0, 400)} (walk ${seed}, from ${start})`)
}

/** Ten thousand taps at random places while one call in ten fails, and what came of it. */
export async function tapAtRandom(party: Tour) {
  return { taps: WALKS * TAPS, troubles: (await tour(party, planWalks(), tapAround)).flat() }
}
