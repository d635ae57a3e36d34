import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MerchantUser } from '@/services/merchants/merchant'
import { getImageUrlByGlobal } from '@/store/theme'

import { avatarOf } from './ShoppingGuideItem'

/** A guide's business card, over the page. */
export function GuideCardPopup({
  merchantUser,
  onClose,
}: {
  merchantUser: MerchantUser
  onClose: () => void
}) {
  const look = useLook()
  const { name, merchantName, subSiteName, wechatCardPicture } = merchantUser
  return (
    <Modal visible animation="fade" label="导购名片" onBack={onClose}>
      <View style={look.popup}>
        <View style={look.card}>
          <ImagePlus src={avatarOf(merchantUser)} style={look.avatar} />
          <Text numberOfLines={1} style={[look.text, look.strong]}>
            {name}
          </Text>
          <View style={look.divider} />
          <Text numberOfLines={1} style={look.text}>
            {merchantName}
          </Text>
          <Text numberOfLines={1} style={[look.text, look.subsite]}>
            {subSiteName}
          </Text>
          <ImagePlus src={wechatCardPicture?.path ?? ''} alt="微信名片" mode="aspectFit" style={look.code} />
          <Text style={[look.text, look.strong]}>用微信扫一扫，添加导购</Text>
        </View>
        <ImagePlus
          src={getImageUrlByGlobal('btn_close.png')}
          alt="关闭名片"
          style={look.close}
          onClick={onClose}
        />
      </View>
    </Modal>
  )
}

const useLook = createLook({
  // As much room above the card as the close control takes below it.
  popup: { paddingTop: 120, alignItems: 'center' },
  card: {
    width: 570,
    minHeight: 720,
    paddingHorizontal: 48,
    borderRadius: 24,
    alignItems: 'center',
    backgroundColor: '#fff',
  },
  avatar: {
    width: 100,
    height: 100,
    marginTop: -50,
    marginBottom: 20,
    borderRadius: 50,
    borderWidth: 4,
    borderColor: '#fff',
  },
  text: { fontSize: 28, lineHeight: 40, color: '#000' },
  strong: { fontWeight: 500 },
  divider: { width: 474, height: 2, marginVertical: 28, backgroundColor: '#eee' },
  subsite: { fontSize: 24, color: '#666666' },
  code: { width: 320, height: 320, marginTop: 32, marginBottom: 24 },
  close: { width: 72, height: 72, marginTop: 48 },
})
