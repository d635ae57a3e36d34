import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { basename, resolve } from 'node:path'

import { Complaint } from '../complaint'
import { type Example, type Examples, routeOf } from './example'

const EXAMPLES = 'e2e/examples'
const PAGES = 'src/app/pages'

const subjectsIn = (folder: string) =>
  readdirSync(folder)
    .filter((file) => /^[\w-]+\.ts$/.test(file) && file !== 'index.ts')
    .map((file) => basename(file, '.ts'))

export const allSubjects = () => [...new Set([...subjectsIn(PAGES), ...subjectsIn(EXAMPLES)])].sort()

/** The list of pages is read as text: it cannot be loaded without the app. */
function routesOf(subject: string) {
  const file = `${PAGES}/${subject}.ts`
  const text = existsSync(file) ? readFileSync(file, 'utf8') : ''
  return Array.from(text.matchAll(/^ *'((?:pages|subpackages)\/[^']+)':/gm), ([, route]) => `/${route}`)
}

function examplesOf(subject: string): Example[] {
  const file = resolve(EXAMPLES, `${subject}.ts`)
  const examples: Examples = existsSync(file) ? require(file).examples : []
  return examples.map((example) => (typeof example === 'string' ? { address: example } : example))
}

/** The examples of these subjects, or of all. Words with a "/" keep only the addresses that contain one of them. */
export function findExamples(words: string[] = []) {
  const parts = words.filter((word) => word.includes('/'))
  const named = words.filter((word) => !word.includes('/'))
  const known = allSubjects()
  const unknown = named.find((subject) => !known.includes(subject))
  if (unknown) throw new Complaint(`There is no subject "${unknown}", only ${known.join(', ')}.`)

  const isWanted = (address: string) => !parts.length || parts.some((part) => address.includes(part))
  const subjects = named.length ? named : known
  const examples = subjects.flatMap(examplesOf).filter(({ address }) => isWanted(address))
  const shown = new Set(examples.map(({ address }) => routeOf(address)))
  const lacking = subjects.flatMap((subject) =>
    routesOf(subject)
      .filter((route) => isWanted(route) && !shown.has(route))
      .map((route) => `${route} has no example in ${EXAMPLES}/${subject}.ts`),
  )
  if (!examples.length && !lacking.length) throw new Complaint(`No example fits "${words.join(' ')}".`)
  return { examples, lacking }
}
