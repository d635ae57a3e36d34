import { savePictureToAlbum } from '@/components/poster/savePictureToAlbum'
import { WeChatCard } from '@/features/orders/WeChatCard'
import { downloadFile } from '@/platform/media/files'
import { showActionSheet } from '@/platform/overlays/actionSheet'
import type { OrderShoppingGuide } from '@/services/orders/depositOrder'

/** Only WeChat can read the code, and it reads it from the album. */
async function offerToSave(picture: string) {
  if ((await showActionSheet({ items: ['保存图片'] })) === 0)
    await savePictureToAlbum(() => downloadFile(picture))
}

export function ShoppingGuideInfo({ shoppingGuideInfo }: { shoppingGuideInfo: OrderShoppingGuide }) {
  const { name, wechatWorkQrcode } = shoppingGuideInfo
  return (
    <WeChatCard
      title={name}
      line="成为导购好友，享专属服务"
      hint="长按识别右侧二维码"
      codePicture={wechatWorkQrcode}
      onLongPress={() => wechatWorkQrcode && offerToSave(wechatWorkQrcode)}
    />
  )
}
