import { Text, View } from 'react-native'

import { NoteTheme } from '@/common/enums/content'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Id } from '@/services/client'
import type { NoteAuthor } from '@/services/content/note'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { FollowButton } from '../FollowButton'
import { MemberAvatar } from '../MemberAvatar'

interface Props {
  contentMemberInfo: NoteAuthor | null
  addressName: string
  theme?: NoteTheme
  isOwnContent: boolean
  isFollowed: boolean
  showShare: boolean
  onNavigateToUserHome: (memberId: Id) => void
  onChangeFollowState: () => void
  openShareMenu: () => void
}

/** Who wrote a note, and where. */
export function NoteDetailUserInfo({ contentMemberInfo: author, addressName, theme, ...props }: Props) {
  const look = useLook()
  const isSimplicity = useStore(isSimplicityTheme)
  const isDark = theme === NoteTheme.Dark
  const pin = isDark ? 'content/note-location-dark.png' : 'content/note-location-light.png'
  const openHome = author ? () => props.onNavigateToUserHome(author.memberId) : undefined
  return (
    <View style={look.row}>
      {author && (
        <MemberAvatar
          src={author.avatarUrl}
          badge={author.socialIdentityTagCornerIconUrl}
          name={author.nickName}
          size={72}
          badgeSize={24}
          ringColor={isSimplicity ? '#262626' : undefined}
          onPress={openHome}
        />
      )}
      <View style={look.info}>
        <Text role="link" numberOfLines={1} style={[look.name, isDark && look.white]} onPress={openHome}>
          {author?.nickName}
        </Text>
        {addressName !== '' && (
          <View style={look.place}>
            <ImagePlus src={getImageUrlByGlobal(pin)} style={look.pin} />
            <Text numberOfLines={1} style={[look.placeName, isDark && look.white]}>
              {addressName}
            </Text>
          </View>
        )}
      </View>
      <View style={look.controls}>
        {!props.isOwnContent && (
          <FollowButton isFollowed={props.isFollowed} theme={theme} onPress={props.onChangeFollowState} />
        )}
        {props.showShare && (
          <ImagePlus
            src={getImageUrlByGlobal('note-share.png')}
            alt="分享"
            style={look.share}
            onClick={props.openShareMenu}
          />
        )}
      </View>
    </View>
  )
}

const useLook = createLook({
  row: { height: 136, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center' },
  info: { flexShrink: 1, maxWidth: 350, minHeight: 88, marginLeft: 24, justifyContent: 'center' },
  name: { fontSize: 32, fontWeight: 'bold', color: '#000000' },
  place: { marginTop: 4, flexDirection: 'row', alignItems: 'center' },
  pin: { width: 32, height: 32 },
  placeName: { maxWidth: 318, fontSize: 24, color: '#999999' },
  white: { color: '#FFFFFF' },
  controls: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 24 },
  share: { width: 48, height: 48 },
})
