import type { Id } from '@/services/client'
import {
  createUserFollowCommand,
  deleteUserFollowCommand,
  type UserFollowRecord,
} from '@/services/content/userFollow'

import { confirm } from './confirm'
import { isFollowing } from './detail/noteRules'

/** Follows, or asks and unfollows. Gives the new record, and none when the member has thought better of it. */
export async function toggleFollow(
  record: UserFollowRecord | null | undefined,
  follow: { followMemberId: Id; noteId?: Id },
): Promise<UserFollowRecord | undefined> {
  if (!record || !isFollowing(record)) return (await createUserFollowCommand(follow)).data
  if (!(await confirm('确认不再关注吗'))) return undefined
  return (await deleteUserFollowCommand(record.id)).data
}
