import { useState } from 'react'

import { PopupTypeEnum } from '@/common/enums/cardCollection'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { CardPicture } from '@/services/campaigns/cardCollection'
import type { Id } from '@/services/client'

interface Cards {
  pictures?: CardPicture[]
  /** The card that is being sent. */
  cardId?: Id
}

const askedByLinks = [
  PopupTypeEnum.GiveCard,
  PopupTypeEnum.AccessInviteHelp,
  PopupTypeEnum.AccessInviteRegister,
]

/** The page's one popup; at first, the one that a friend's link asks for. A closed one keeps its content to fade with. */
export function usePopup() {
  const query = usePageQuery<'/subpackages/card-collection/index'>()
  const asked = {
    type: askedByLinks.find((type) => type === query.type) ?? PopupTypeEnum.None,
    isOpened: true,
  }
  const [popup, setPopup] = useState<Cards & { type: PopupTypeEnum; isOpened: boolean }>(asked)
  return {
    ...popup,
    shows: (...types: PopupTypeEnum[]) => popup.isOpened && types.includes(popup.type),
    open: (type: PopupTypeEnum, cards?: Cards) => setPopup({ ...cards, type, isOpened: true }),
    close: () => setPopup((last) => ({ ...last, isOpened: false })),
    askAgain: () => setPopup(asked),
  }
}

export type Popup = ReturnType<typeof usePopup>
