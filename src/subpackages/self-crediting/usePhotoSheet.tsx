import { useState } from 'react'

import { PictureType } from '@/common/enums/picture'
import { useAction } from '@/components/hooks/useAction'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { MyProfileAvatarSelectorPopup } from '@/features/member/MyProfileAvatarSelectorPopup'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { ReceiptPhoto } from '@/services/receipts/selfCrediting'
import { orderOnce } from '@/session/orderOnce'

import { selfCreditingPages } from './selfCreditingPages'

/** Has the member choose the photo of a receipt, sends it, and puts the confirmation in the place of the page. */
export function usePhotoSheet(send: (photo: ReceiptPhoto) => Promise<unknown>) {
  const [isOpened, setOpened] = useState(false)
  const close = () => setOpened(false)
  const upload = useAction(
    async (pic: string) => {
      close()
      await orderOnce(
        () => showLoadingWhile({ title: '上传中' }, () => send({ locationId: PictureType.Website, pic })),
        selfCreditingPages.record,
      )
      return () => appRouter.redirectTo({ url: selfCreditingPages.result })
    },
    undefined,
    { holdsPage: true },
  )
  return {
    open: () => setOpened(!upload.running),
    sheet: (
      <OverlayPopup
        isOpened={isOpened}
        overlayStyle="action-sheet"
        actionSheetTitle="选择图片"
        onClose={close}
        onOverlayClick={close}
      >
        <MyProfileAvatarSelectorPopup onGetTheCurrentAvatar={upload.run} onClose={close} />
      </OverlayPopup>
    ),
  }
}
