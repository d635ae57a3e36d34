import { UserFollowState } from '@/common/enums/content'
import { useAction } from '@/components/hooks/useAction'
import type { PagedRows } from '@/components/hooks/usePagedList'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { createUserFollowCommand, deleteUserFollowCommand } from '@/services/content/userFollow'
import type { SearchedMember } from '@/services/goods/search'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { isMemberLogin } from '@/session/login/loginStatus'
import { rememberCurrent } from '@/session/rememberCurrent'
import { Sensors } from '@/session/tracking/analytics'
import { AuthorClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getState } from '@/store/store'

export const isFollowed = ({ userFollowState }: SearchedMember) =>
  userFollowState?.followState === UserFollowState.Followed ||
  userFollowState?.followState === UserFollowState.FollowEach

async function isUnfollowWanted() {
  const { confirm } = await showDialog({
    title: '提示',
    content: '确认不再关注吗',
    confirmText: '确认',
    cancelText: '取消',
  })
  return confirm
}

/** What a tap on the button beside a member does. */
export function useMemberFollow(changeRow: PagedRows<SearchedMember>['changeRow']) {
  const follow = useAction(
    async (member: SearchedMember) => {
      const isSameMember = rememberCurrent('member')
      const isEnding = isFollowed(member)
      if (isEnding && !(await isUnfollowWanted())) return
      const { data } = await showLoadingWhile({ title: '提交中' }, () =>
        isEnding
          ? deleteUserFollowCommand(member.userFollowState?.id ?? '')
          : createUserFollowCommand({ followMemberId: member.memberId }),
      )
      if (!isSameMember()) return
      Sensors.track(SensorsEvent.AuthorList, {
        author_id: getState().member.entity?.id,
        list_type: '用户搜索',
        list_authorname: member.nickName,
        list_authorid: member.memberId,
        author_click_type: isEnding ? AuthorClickType.CancelFollow : AuthorClickType.Follow,
      })
      if (!data) return
      changeRow(
        ({ memberId }) => memberId === member.memberId,
        (row) => ({ ...row, userFollowState: { followState: data.userFollowState, id: data.id } }),
      )
    },
    undefined,
    { rowOf: ({ memberId }) => memberId },
  )

  return (member: SearchedMember) => {
    if (isMemberLogin()) void follow.run(member)
    else navigateToLoginByTenant()
  }
}
