import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

import { OrangeButton } from './OrangeButton'
import { TapAwayPopup } from './TapAwayPopup'

export interface Inviter {
  avatar?: string
  nickname?: string
}

interface Props {
  isOpened: boolean
  inviter: Inviter
  /** The `note` stands over the button, and keeps its room while it is empty. */
  texts: { title: string; subtitle: string; bubble: string; note?: string; button: string }
  color?: string
  /** The button. The popup closes after it. */
  onAccept?: () => unknown
  onClose: () => void
}

/** Greets a member who has come by a friend's link. */
export function HelpPopup({ isOpened, inviter, texts, color = '#ff7300', onAccept, onClose }: Props) {
  const look = useLook()
  function accept() {
    void onAccept?.()
    onClose()
  }
  return (
    <TapAwayPopup isOpened={isOpened} label={texts.title} onClose={onClose}>
      <View style={look.card}>
        <BackgroundImage src={getImageUrlByGlobal('card-collection/help-bg.png')} resizeMode="stretch" />
        <Text role="heading" style={[look.title, { color }]}>
          {texts.title}
        </Text>
        <Text style={[look.subtitle, { color }]}>{texts.subtitle}</Text>
        <View style={look.inviter}>
          <View style={look.ring}>
            <Avatar src={inviter.avatar} size="large" />
          </View>
          <Text numberOfLines={1} style={look.nickname}>
            {inviter.nickname}
          </Text>
          <View style={look.bubble}>
            <BackgroundImage src={getImageUrlByGlobal('card-collection/bubble.png')} resizeMode="stretch" />
            <Text style={[look.speech, { color }]}>{texts.bubble}</Text>
          </View>
        </View>
      </View>
      <Text style={look.note}>{texts.note}</Text>
      <OrangeButton label={texts.button} onPress={accept} />
    </TapAwayPopup>
  )
}

const useLook = createLook({
  card: { width: 606, height: 600, alignItems: 'center' },
  title: { marginTop: 56, fontSize: 56, lineHeight: 76, fontWeight: 700 },
  subtitle: { marginTop: 8, fontSize: 26, lineHeight: 38 },
  inviter: {
    position: 'absolute',
    left: 32,
    right: 32,
    bottom: 48,
    height: 140,
    flexDirection: 'row',
    columnGap: 16,
  },
  ring: { alignSelf: 'center', padding: 6, borderRadius: 70, backgroundColor: '#fff' },
  nickname: { flex: 1, paddingLeft: 12, fontSize: 30, lineHeight: 48, fontWeight: 500, color: '#333' },
  bubble: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 392,
    minHeight: 80,
    paddingLeft: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  speech: { fontSize: 24 },
  note: { minHeight: 88, fontSize: 26, lineHeight: 88, color: '#fff' },
})
