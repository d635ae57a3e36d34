import { UserFollowState } from '@/common/enums/content'

import { del, type Id, post } from './client'

/** What the button says beside a member of the community, by how the two follow each other. */
export const followStatusMap = new Map<string, string>([
  [UserFollowState.Follow, '+  关注'],
  [UserFollowState.FollowBack, '回粉'],
  [UserFollowState.Followed, '已关注'],
  [UserFollowState.FollowEach, '互相关注'],
])

export interface UserFollow {
  id: Id
  userFollowState: UserFollowState
}

export const postFollow = async (followMemberId: Id): Promise<UserFollow> =>
  (await post('/api/SHOW/front/user/follow', { followMemberId })).data

export async function deleteFollow(userFollowId: Id) {
  await del('/api/SHOW/front/user/follow/{userFollowId}', { userFollowId })
}
