import { Pressable, Text, View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { ContentUserInfo } from '@/services/content/contentUser'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { isFollowing } from '../../components/detail/noteRules'
import { FollowButton } from '../../components/FollowButton'
import { MemberAvatar } from '../../components/MemberAvatar'
import { genderText, shortenName } from './profileTexts'

interface Props {
  user: ContentUserInfo
  isOwnPage: boolean
  onChangeFollowState: () => void
  onMore: () => void
}

export function Profile({ user, isOwnPage, onChangeFollowState, onMore }: Props) {
  const look = useLook()
  const isSimplicity = useStore(isSimplicityTheme)
  const { gender, cityName } = user
  return (
    <View style={[look.profile, { marginTop: getNavBarHeight() }]}>
      <MemberAvatar
        src={user.pic}
        badge={user.identitySymbolUrl}
        size={128}
        badgeSize={36}
        ringColor={isSimplicity ? '#000000' : undefined}
      />
      <View style={look.texts}>
        <Text role="heading" numberOfLines={2} style={look.name}>
          {shortenName(user.nickName)}
        </Text>
        {!!(gender || cityName) && (
          <View style={look.facts}>
            {!!gender && <Text style={look.fact}>{genderText(gender)}</Text>}
            {!!gender && !!cityName && <View style={look.divider} />}
            {!!cityName && <Text style={look.fact}>{cityName}</Text>}
          </View>
        )}
      </View>
      {!isOwnPage && (
        <>
          <FollowButton isFollowed={isFollowing(user.userFollowStateVo)} onPress={onChangeFollowState} />
          <Pressable role="button" aria-label="更多" hitSlop={8} style={look.more} onPress={onMore}>
            <ImagePlus src={getImageUrlByGlobal('content/note-more.png')} style={look.dots} />
          </Pressable>
        </>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    profile: { paddingTop: 8, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center' },
    texts: { flex: 1, marginLeft: 24, marginRight: 8 },
    name: { fontSize: 34, fontWeight: 'bold', color: '#000000' },
    facts: { marginTop: 12, flexDirection: 'row', alignItems: 'center', gap: 16 },
    fact: { fontSize: 24, color: '#666666' },
    divider: { width: 2, height: 20, backgroundColor: '#cccccc' },
    more: {
      width: 56,
      height: 56,
      marginLeft: 16,
      borderRadius: 28,
      borderWidth: 1,
      borderColor: '#f6f6f6',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#ffffff',
    },
    dots: { width: 32, height: 32 },
  },
  { more: { width: 48, height: 48, borderWidth: 2, borderColor: '#000000', backgroundColor: 'transparent' } },
)
