import { Pressable, Text } from 'react-native'

import { UserFollowState } from '@/common/enums/content'
import { createLook } from '@/components/look'
import { followStatusMap } from '@/services/content/userFollow'
import type { MessageInfo } from '@/services/messages/message'

const followedStates: string[] = [UserFollowState.Followed, UserFollowState.FollowEach]

/** How the member stands to a follower; a tap follows back, or ends that. */
export function MessageFansStatus({ message, onPress }: { message: MessageInfo; onPress: () => void }) {
  const look = useLook()
  const status = message.content?.followStatus ?? ''
  const text = followStatusMap.get(status)
  return (
    <Pressable
      role="button"
      aria-label={text ? undefined : '关注'}
      hitSlop={12}
      style={[look.pill, followedStates.includes(status) && look.followed]}
      onPress={onPress}
    >
      <Text style={look.text}>{text}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  pill: {
    minWidth: 124,
    minHeight: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 2,
    borderColor: '#000',
  },
  followed: { opacity: 0.5 },
  text: { fontSize: 22, color: '#000' },
})
