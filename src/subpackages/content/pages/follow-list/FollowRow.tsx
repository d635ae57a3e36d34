import { Text, View } from 'react-native'

import { UserFollowState } from '@/common/enums/content'
import { createLook } from '@/components/look'
import { openUserHome } from '@/features/content/openUserHome'
import type { FollowListRow } from '@/services/content/contentUser'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { isFollowing } from '../../components/detail/noteRules'
import { FollowButton } from '../../components/FollowButton'
import { MemberAvatar } from '../../components/MemberAvatar'

interface Props {
  row: FollowListRow
  onChangeFollowState: (row: FollowListRow) => void
}

/** The viewer's own row has none of these states, and so no button. */
const labels: Partial<Record<UserFollowState, string>> = {
  [UserFollowState.Follow]: '关注',
  [UserFollowState.FollowBack]: '关注',
  [UserFollowState.Followed]: '已关注',
  [UserFollowState.FollowEach]: '互相关注',
}

export function FollowRow({ row, onChangeFollowState }: Props) {
  const look = useLook()
  const isSimplicity = useStore(isSimplicityTheme)
  const label = row.userFollowState && labels[row.userFollowState]
  return (
    <View style={look.row}>
      <MemberAvatar
        src={row.avatar}
        badge={row.identitySymbolUrl}
        name={row.nickName}
        size={88}
        badgeSize={26}
        ringColor={isSimplicity ? '#000000' : undefined}
        onPress={() => openUserHome(row.memberId)}
      />
      <Text numberOfLines={1} style={look.name}>
        {row.nickName}
      </Text>
      {!!label && (
        <FollowButton label={label} isFollowed={isFollowing(row)} onPress={() => onChangeFollowState(row)} />
      )}
      <View style={look.divider} />
    </View>
  )
}

const useLook = createLook(
  {
    row: {
      height: 152,
      paddingHorizontal: 32,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: '#ffffff',
    },
    name: { flex: 1, marginHorizontal: 16, fontSize: 28, color: '#000000' },
    divider: { position: 'absolute', left: 32, bottom: 0, width: 686, height: 2, backgroundColor: '#e3e3e3' },
  },
  { row: { backgroundColor: 'transparent' } },
)
