import { isAnswerLost } from '@/services/request/errorMessages'

/** What has been sent, and nobody can tell whether it arrived. */
const unanswered = new Set<string>()

/**
 * Sends a new entry of one of the member's lists. When its answer is lost, the entry may stand there all the same, and
 * the form still asks to be sent. So before the same entry is sent again, `find` looks for it in the list.
 *
 *     await addOnce(title, () => postTitle(title), async () => (await getTitles()).data.find(isSame))
 */
export async function addOnce<Result>(
  entry: object,
  send: () => Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  const key = JSON.stringify(entry)
  const found = unanswered.has(key) ? await find() : undefined
  try {
    const result = found ?? (await send())
    unanswered.delete(key)
    return result
  } catch (error) {
    if (isAnswerLost(error)) unanswered.add(key)
    throw error
  }
}
