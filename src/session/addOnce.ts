import { isAnswerLost } from '@/services/request/errorMessages'
import { getState } from '@/store/store'

type Find = () => Promise<unknown>

/** What has been sent, and nobody can tell whether it arrived: with how its first try looks for it. */
const unanswered = new Map<string, Find>()

/**
 * Sends a new entry of one of the member's lists. When its answer is lost, the entry may stand there all the same, and
 * the form still asks to be sent. So before the same entry is sent again, the `find` of the first try looks for it in
 * the list. Where an equal entry may have stood there before, and the new one counts beside it, `find` leaves out what
 * was already known at that try.
 *
 *     await addOnce(title, () => postTitle(title), async () => (await getTitles()).data.find(isSame))
 */
export async function addOnce<Result>(
  entry: object,
  send: () => Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  const key = JSON.stringify([getState().member.entity?.id, entry])
  const found = (await unanswered.get(key)?.()) as Result | undefined
  try {
    const result = found ?? (await send())
    unanswered.delete(key)
    return result
  } catch (error) {
    if (isAnswerLost(error) && !unanswered.has(key)) unanswered.set(key, find)
    throw error
  }
}
