import { Pressable, Text, View } from 'react-native'

import { RetentionStatus } from '@/common/enums/member'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Linked } from '@/design/shared/Linked'
import type { LevelRetention } from '@/services/member/memberCardLevel'
import { listRetentionNeeds } from '@/session/member/levelRetention'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { CardCorner, CardMarks } from './CardMarks'
import { type Card, MemberInfoCardSize, MemberInfoQrcodePosition } from './settings'

/** The picture of the member's card, and what a screen reader calls the card. */
function useCard() {
  const card = useStore((state) => state.memberCard.entity)
  return {
    cover: card?.cardCoverUrl || getImageUrlByGlobal('default_member_card.png'),
    label: ['会员卡', card?.cardLevelName].filter(Boolean).join(' '),
  }
}

/** As wide as the page, and as high as the picture wants. */
export function SmallCard({ card }: { card: Card }) {
  const look = useLook()
  const { cover, label } = useCard()
  return (
    <View style={look.small}>
      <Linked operator={card.operator} label={label}>
        <ImagePlus src={cover} mode="widthFix" style={look.smallCover} />
      </Linked>
      <CardMarks {...card} />
    </View>
  )
}

interface Props {
  card: Card
  retention?: LevelRetention
  /** Without it the card has no entry to the member's code. */
  onCode?: () => void
}

export function BigCard({ card, retention, onCode }: Props) {
  const look = useLook()
  const { cover, label } = useCard()
  const { cardSize, operator, qrcode } = card
  const isAtTop = qrcode?.position === MemberInfoQrcodePosition.RightTop
  return (
    <View
      style={[
        look.big,
        cardSize === MemberInfoCardSize.BigPlus && look.bigPlus,
        onCode && !isAtTop && look.aboveCode,
      ]}
    >
      <Linked operator={operator} label={label} style={look.cover}>
        <BackgroundImage src={cover} />
      </Linked>
      {card.relegation && retention && <Retention card={card} retention={retention} />}
      <CardMarks {...card} />
      {onCode && (
        <Pressable
          role="button"
          aria-label="会员码"
          style={[look.code, isAtTop ? look.codeAtTop : look.codeBelow, qrcode?.style]}
          onPress={onCode}
        >
          <ImagePlus
            src={getImageUrlByGlobal('member-center/template-two-qrcode.png')}
            style={look.codeIcon}
          />
        </Pressable>
      )}
    </View>
  )
}

/** What the member still has to do to keep the level. */
function Retention({ card, retention }: { card: Card; retention: LevelRetention }) {
  const look = useLook()
  const needs = listRetentionNeeds(retention)
  if (retention.retentionStatus !== RetentionStatus.Uncompleted || !needs) return null
  const { text, position } = card.relegationInfo ?? {}
  return (
    <CardCorner corner={position ?? 'leftBottom'}>
      <Text
        style={[
          look.retention,
          card.cardSize === MemberInfoCardSize.BigPlus && look.wideRetention,
          { color: card.style?.color },
        ]}
      >
        {`${text?.prefix || '再消费'}${needs}${text?.suffix || '保级成功'}`}
      </Text>
    </CardCorner>
  )
}

const useLook = createLook({
  small: { marginHorizontal: 32 },
  smallCover: { width: '100%', borderRadius: 24 },
  big: { width: 566, height: 348, alignSelf: 'center' },
  bigPlus: { width: 684, height: 418 },
  aboveCode: { marginBottom: 56 },
  cover: { flex: 1, borderRadius: 24, overflow: 'hidden' },
  retention: { maxWidth: 450, fontSize: 24, lineHeight: 34 },
  wideRetention: { maxWidth: 550 },
  code: {
    position: 'absolute',
    right: 24,
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    borderRadius: 44,
  },
  codeAtTop: { top: 24 },
  codeBelow: { bottom: -56 },
  codeIcon: { width: 52, height: 52 },
})
