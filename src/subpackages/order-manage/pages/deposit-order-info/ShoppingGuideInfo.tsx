import { offerToSave } from '@/components/poster/offerToSave'
import { WeChatCard } from '@/features/orders/WeChatCard'
import type { OrderShoppingGuide } from '@/services/orders/depositOrder'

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
