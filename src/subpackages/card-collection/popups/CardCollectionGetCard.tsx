import { useState } from 'react'
import { View } from 'react-native'

import { PopupTypeEnum } from '@/common/enums/cardCollection'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OrangeButton } from '@/features/campaigns/OrangeButton'
import { TapAwayPopup } from '@/features/campaigns/TapAwayPopup'
import type { CardPicture } from '@/services/campaigns/cardCollection'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

import type { ShareArguments } from '../useFriends'

interface Props {
  isOpened: boolean
  type: PopupTypeEnum
  pictures: CardPicture[]
  /** The card that is being sent. */
  cardId?: Id
  onReceiveCard: () => unknown
  onShare: (request: ShareArguments) => unknown
  onCloseOpened: () => void
}

/** Cards that were drawn, one after the other; a card from a friend; or one that is about to be sent. */
export function CardCollectionGetCard({
  isOpened,
  type,
  pictures,
  cardId,
  onReceiveCard,
  onShare,
  onCloseOpened,
}: Props) {
  const look = useLook()
  // Every opening brings a list of its own, and so begins at the first card.
  const [turned, setTurned] = useState({ pictures, index: 0 })
  const index = turned.pictures === pictures ? turned.index : 0
  const picture = pictures[index]
  const isSending = type === PopupTypeEnum.SendCard
  const label = isSending ? '赠送卡片' : '获得卡片'

  function send() {
    onCloseOpened()
    onShare({
      title: '送你一张卡片，跟我一起集卡赢好礼！',
      type: PopupTypeEnum.GiveCard,
      cardId,
      cardImage: picture?.path,
    })
  }
  function accept() {
    if (type === PopupTypeEnum.GiveCard) onReceiveCard()
    onCloseOpened()
  }
  const next = { label: '下一张', onPress: () => setTurned({ pictures, index: index + 1 }) }
  const onward = index + 1 < pictures.length ? next : { label: '开心收下', onPress: accept }

  return (
    <TapAwayPopup isOpened={isOpened} label={label} onClose={onCloseOpened}>
      {picture && (
        <View style={look.panel}>
          <BackgroundImage src={getImageUrlByGlobal('card-collection/light.png')} />
          <ImagePlus
            src={getImageUrlByGlobal(
              isSending ? 'card-collection/send-card-title.png' : 'card-collection/get-card-title.png',
            )}
            alt={label}
            mode="aspectFit"
            style={look.title}
          />
          <View style={look.card}>
            <BackgroundImage src={picture.path ?? undefined} />
          </View>
          <OrangeButton {...(isSending ? { label: '赠送好友', onPress: send } : onward)} />
        </View>
      )}
    </TapAwayPopup>
  )
}

const useLook = createLook({
  panel: {
    width: 750,
    height: 900,
    paddingVertical: 48,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { width: 480, height: 96 },
  card: { width: 440, height: 440, borderRadius: 24, overflow: 'hidden', backgroundColor: '#fff' },
})
