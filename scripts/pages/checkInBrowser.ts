import { type Example, nameOf, routeOf } from './example'
import { inspect } from './inspect'
import { MADE_TO_FAIL, type Scene } from './stage'
import { type Tour, tour, type Tourist } from './tour'

/** How long a fault may last on a page that loads nothing more. Only pages with a fault take so long. */
const PATIENCE = 10_000

interface Opening {
  /** As it is named in a message. */
  way: string
  name: string
  example: Example
  scene: Scene
  endsOn?: string
}

/** The calls that two unlike pages share are those of the app's start. Without them no page would get to its own. */
async function findStartCalls(party: Tour) {
  const unlike = ['/pages/platform/index', '/subpackages/no-network/index']
  const [some = [], others = []] = await tour(party, unlike, async ({ open }, address) => {
    const calls: string[] = []
    const fails = (call: string) => {
      calls.push(call)
      return false
    }
    await open({ address }, { member: true, fails })
    return calls
  })
  return new Set(some.filter((call) => others.includes(call)))
}

function openingsOf(example: Example, isFirst: boolean, startCalls: Set<string>): Opening[] {
  const { address, from, visitor, endsOn = routeOf(address) } = example
  const member = !visitor
  const name = nameOf(example)
  const usual = { way: member ? 'as a member' : 'as a visitor', name, example, scene: { member }, endsOn }
  if (!isFirst) return [usual]

  const direct = { ...example, from: undefined, steps: [] }
  // On the way to a page, calls are answered.
  const fails = (call: string, route: string) => !startCalls.has(call) && (!from || route === endsOn)
  return [
    usual,
    { way: 'in the simplicity look, 320 wide', name, example, scene: { member, simplicity: true } },
    { way: 'as a visitor', name: address, example: direct, scene: { member: false } },
    { way: 'with its calls failing', name, example: from ? example : direct, scene: { member, fails } },
  ]
}

const isReportOfMadeFailure = (trouble: string) =>
  !trouble.startsWith('uncaught') &&
  (trouble.includes(MADE_TO_FAIL) || /^console \w+: (HTTP_ERROR|CAUGHT) .*status code 500/s.test(trouble))

/** A refused call is no fault by itself. If the page cannot deal with it, its console says so. */
const isRefusal = (trouble: string) =>
  /^4\d\d /.test(trouble) && !/The sample mall has no| \/(pictures|assets|_expo)\//.test(trouble)

/** The tenant's analytics have made-up addresses. */
const isOutside = (trouble: string) => /^failed \w+ https:\/\/[\w.]+\.example\b/.test(trouble)

/** The start waits three seconds for its advert, and goes on without it. A busy machine can take longer. */
const isLateAdvert = (trouble: string) =>
  /^console warning: CAUGHT AxiosError: timeout of 3000ms exceeded.*\binitSplash\b/s.test(trouble)

async function findFaults({ phone, open, troubles }: Tourist, opening: Opening, patience: number) {
  const { example, scene, endsOn } = opening
  await open(example, scene)

  const look = async () => {
    const faults = await inspect(phone.page)
    const route = new URL(phone.page.url()).pathname
    return endsOn && route !== endsOn ? [...faults, `it ends on ${route}`] : faults
  }
  let seen = await look()
  for (const latest = Date.now() + patience; seen.length && Date.now() < latest; seen = await look()) {
    await phone.settle()
  }

  const isHarmless = (trouble: string) =>
    /^console (?!error|warning|assert)/.test(trouble) ||
    isRefusal(trouble) ||
    isOutside(trouble) ||
    isLateAdvert(trouble) ||
    (scene.fails && isReportOfMadeFailure(trouble)) ||
    example.reports?.test(trouble)
  return [...(await troubles()).filter((trouble) => !isHarmless(trouble)), ...seen]
}

interface Options {
  patience?: number
  /** Opens each route only once, in its usual way. */
  once?: boolean
  /** Hears each message as soon as it is known. */
  onFailure?: (message: string) => void
}

/** Opens every example, and the first of each route in three more ways. Gives a message for each that has faults. */
export async function checkInBrowser(
  party: Tour,
  examples: Example[],
  { patience = PATIENCE, once, onFailure }: Options = {},
) {
  const startCalls = await findStartCalls(party)
  const routes = examples.map(({ address }) => routeOf(address))
  const openings = examples.flatMap((example, index) => {
    const isFirst = routes.indexOf(routeOf(example.address)) === index
    if (once) return isFirst ? openingsOf(example, false, startCalls) : []
    return openingsOf(example, isFirst, startCalls)
  })
  const messages = await tour(party, openings, async (tourist, opening) => {
    const check = () => findFaults(tourist, opening, patience)
    // A browser on a busy machine can miss a moment. What really does not open fails twice.
    const faults = await check()
      .catch(check)
      .catch(async (error: Error) => [error.message.split('\n')[0] ?? '', ...(await tourist.troubles())])
    if (!faults.length) return ''
    const message = [`${opening.name}, ${opening.way}:`, ...faults.map((fault) => fault.slice(0, 700))].join(
      '\n    ',
    )
    onFailure?.(message)
    return message
  })
  return { openings: openings.length, failures: messages.filter(Boolean) }
}
