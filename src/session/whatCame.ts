import { orNothing } from './orNothing'

/** For a list whose entries are calls of their own: those that have come. It fails only if none has. */
export async function whatCame<Value>(asked: Promise<Value>[]) {
  const answers = await Promise.all(asked.map((answer) => orNothing(() => answer)))
  const came = answers.flatMap((answer) => (answer === undefined ? [] : [answer]))
  if (!came.length) await asked[0]
  return came
}
