import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { callPhone } from '@/platform/device/dialler'
import { showToast } from '@/platform/overlays/toast'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { openWeapp } from '@/session/wechatBridge'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

import { Separator } from './Separator'

export function ActivityAddress({ entity: { basicInfo, shoppingGuide } }: { entity: MallActivityDetail }) {
  const look = useLook()
  const { addressName, address, servicePhone } = basicInfo ?? {}

  function consultGuide() {
    if (!shoppingGuide?.id) showToast({ title: '活动没有设置咨询微信' })
    else
      void openWeapp({
        path: 'subpackages/merchant-guide/pages/card/index',
        params: { id: shoppingGuide.id },
      })
  }

  if (!addressName && !address && !servicePhone && !shoppingGuide?.wechatCardPicture) return null
  return (
    <>
      <Separator />
      <View style={look.row}>
        <View style={look.place}>
          <Text style={look.name}>{addressName}</Text>
          <Text style={look.address}>{address}</Text>
        </View>
        {!!shoppingGuide?.wechatCardPicture && (
          <Contact
            icon="mall-activity/activity-detail-icon-wechat.png"
            label="咨询导购"
            onPress={consultGuide}
          />
        )}
        {!!servicePhone && (
          <Contact
            icon="mall-activity/activity-detail-icon-phone.png"
            label="联系客服"
            onPress={() => callPhone(servicePhone).catch(requestErrorHandler)}
          />
        )}
      </View>
    </>
  )
}

function Contact({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.contact} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      <Text style={look.label}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 28, padding: 32 },
  place: { flex: 1, rowGap: 8 },
  name: { fontSize: 30, fontWeight: 500, color: '#000' },
  address: { fontSize: 24, color: '#333333' },
  contact: { alignItems: 'center', rowGap: 6 },
  icon: { width: 48, height: 48 },
  label: { fontSize: 20, color: '#000' },
})
