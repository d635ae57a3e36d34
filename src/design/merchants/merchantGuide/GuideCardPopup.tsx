/*
 * Shows a guide's avatar, name, merchant and mall above the guide's WeChat code, which a long
 * press offers to save. It is always visible while mounted, so the parent opens it by rendering it
 * and closes it by taking it away. The back action and the close control both call onClose for
 * that.
 */
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { offerToSave } from '@/components/poster/offerToSave'
import type { MerchantUser } from '@/services/merchants/merchant'

import { avatarOf } from './ShoppingGuideItem'

/** A guide's business card, over the page. */
export function GuideCardPopup({
  merchantUser,
  onClose,
}: {
  merchantUser: MerchantUser
  /**
   * Must make the parent stop rendering the popup, as there is no visible flag to turn off here.
   */
  onClose: () => void
}) {
  const look = useLook()
  const { name, merchantName, subSiteName, wechatCardPicture } = merchantUser
  // The same path is shown and offered for saving. MerchantGuide opens the popup just for guides
  // who have one, so the empty fallback doesn't arise from there.
  const code = wechatCardPicture?.path ?? ''
  return (
    <Modal visible animation="fade" label="导购名片" onBack={onClose}>
      <PicturePopup onClose={onClose}>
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
          <Pressable role="button" aria-label="微信名片" onLongPress={() => offerToSave(code)}>
            <ImagePlus src={code} mode="aspectFit" style={look.code} />
          </Pressable>
          <Text style={[look.text, look.strong]}>长按保存，用微信扫码添加导购</Text>
        </View>
      </PicturePopup>
    </Modal>
  )
}

/**
 * The avatar's margin of -50 is half its height, so its upper half stands above the card; clipping
 * the card would cut it off. The divider's 474 is the card's 570 less two paddings of 48, so a
 * change to one needs the others.
 */
const useLook = createLook({
  card: {
    width: 570,
    // As much room above the card as the close control takes below it.
    marginTop: 120,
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
})
