import { type Example, nameOf, routeOf } from './example'
import { inspect } from './inspect'
import { oneInThirty } from './thinAnswers'
import { type Tour, tour, type Tourist } from './tour'

/** How long a fault may last on a page that loads nothing more. Only pages with a fault take so long. */
const PATIENCE = 4000

/** What nobody meant to throw. What the app itself finds missing, and reports in words of its own, is no fault. */
const madeByEngine = /(?!Axios|Member)\w+Error|Error: (\[big\.js\]|Objects are not valid|Minified React)/
const isError = (trouble: string) =>
  new RegExp(`^uncaught|^console \\w+: (REACT_ERROR|CAUGHT (${madeByEngine.source}))`).test(trouble)

/** An error with the names of the functions that it came through. Their places in the bundle would tell nothing. */
function shorten(trouble: string) {
  const [message = ''] = trouble.split(/(?:\\n|\n)\W*at /, 1)
  const names = Array.from(trouble.matchAll(/\bat (?:async )?([\w$.]+) \(/g), ([, name]) => name)
  return [message.slice(0, 400), ...names.slice(0, 8)].join(' < ')
}

const isDisfigured = (fault: string) => /^(a blank page|an indicator|the text)/.test(fault)

/** Opens a page whose calls leave fields out. Gives what is wrong with it, and which fields it was not given. */
async function openThinly(
  { phone, open, troubles }: Tourist,
  example: Example,
  isLeftOut: (field: string) => boolean,
  patience: number,
) {
  const { address, from, visitor, endsOn = routeOf(address) } = example
  const missing = new Set<string>()
  const leavesOut = (field: string, route: string) => {
    // On the way to a page, answers are whole.
    const isMissing = (!from || route === endsOn) && isLeftOut(field)
    if (isMissing) missing.add(field)
    return isMissing
  }
  const stuck = await open(example, { member: !visitor, leavesOut }).then(
    () => [],
    ({ message }: Error) => [message],
  )
  const look = async () => (await inspect(phone.page)).filter(isDisfigured)
  let seen = await look()
  for (const latest = Date.now() + patience; seen.length && Date.now() < latest; seen = await look()) {
    await phone.settle()
  }
  // Where a control's name was left out, nobody can find it.
  const faults = [...stuck.filter((message) => !message.startsWith('cannot ')), ...seen]
  const errors = (await troubles()).filter(isError).map(shorten)
  return { faults: [...errors, ...faults], missing: [...missing] }
}

type Opening = Awaited<ReturnType<typeof openThinly>>

/** Tries parts of the missing fields for as long as one alone is enough for a fault: those of earlier faults, or a half. */
async function findCause(
  opening: Opening,
  known: Set<string>,
  openWithout: (fields: string[]) => Promise<Opening>,
): Promise<Opening> {
  const { missing } = opening
  const middle = Math.ceil(missing.length / 2)
  const parts = [missing.filter((field) => known.has(field)), missing.slice(0, middle), missing.slice(middle)]
  for (const part of parts.filter(({ length }) => length > 0 && length < missing.length)) {
    const next = await openWithout(part)
    if (next.faults.length) return findCause(next, known, openWithout)
  }
  missing.forEach((field) => known.add(field))
  return opening
}

interface Options {
  ways?: number
  patience?: number
  /** Hears each message as soon as it is known. */
  onFailure?: (message: string) => void
}

/** Opens every example in several ways, each of which leaves out one field in thirty, and names the fields that mattered. */
export async function checkThinly(
  party: Tour,
  examples: Example[],
  { ways = 3, patience = PATIENCE, onFailure }: Options = {},
) {
  const openings = examples.flatMap((example) =>
    Array.from({ length: ways }, (_, index) => ({ example, way: index + 1 })),
  )
  const known = new Set<string>()
  const failures = await tour(party, openings, async (tourist, { example, way }) => {
    const openWhere = (isLeftOut: (field: string) => boolean) =>
      openThinly(tourist, example, isLeftOut, patience)
    const openWithout = (fields: string[]) => openWhere((field) => fields.includes(field))
    const messages: string[] = []
    const tell = (condition: string, faults: string[]) => {
      const message = [`${nameOf(example)}, ${condition}:`, ...faults].join('\n    ')
      onFailure?.(message)
      messages.push(message)
    }
    const first = await openWhere(oneInThirty(way))
    if (!first.faults.length) return messages
    const whole = await openWithout([])
    if (whole.faults.length) {
      tell('with all its fields', whole.faults)
      return messages
    }
    // A busy machine can spoil an opening. What really cannot be drawn fails again.
    let opening = await openWithout(first.missing)
    while (opening.faults.length && opening.missing.length) {
      const { faults, missing } = await findCause(opening, known, openWithout)
      tell(`without ${missing.join(' and ')}`, faults)
      opening = await openWithout(opening.missing.filter((field) => !missing.includes(field)))
    }
    return messages
  })
  return { openings: openings.length, failures: failures.flat() }
}
