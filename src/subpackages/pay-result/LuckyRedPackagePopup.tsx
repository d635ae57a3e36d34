import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup, PopupPicture } from '@/components/overlays/PicturePopup'
import { shareRedPackage } from '@/features/games/shareRedPackage'
import type { LuckyRedPackage } from '@/services/games/luckyRedPackage'
import { getImageUrlByGlobal } from '@/store/theme'

/** Offers the red package that the order brings. It is opened by the friends with whom it is shared. */
export function LuckyRedPackagePopup({
  redPackage,
  orderNumber,
}: {
  redPackage: LuckyRedPackage
  orderNumber: string
}) {
  const [isOpen, setOpen] = useState(true)
  const share = useAction(() => shareRedPackage(redPackage, orderNumber))
  const onClose = () => setOpen(false)
  const picture =
    redPackage.luckyRedPackagePageShowVo?.paymentFinishPicture?.url ||
    getImageUrlByGlobal('lucky-red-package/%E7%BC%96%E7%BB%84%2023%402x.png')
  return (
    <Modal visible={isOpen} animation="fade" label={redPackage.title ?? '分享红包'} onLeave={onClose}>
      <PicturePopup closePicture="lucky-red-package/btn%EF%BC%8Fclose%402x.png" onClose={onClose}>
        <PopupPicture src={picture} label="分享红包" onPress={() => share.run()} />
      </PicturePopup>
    </Modal>
  )
}
