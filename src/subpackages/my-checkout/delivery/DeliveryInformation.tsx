import { Text, View } from 'react-native'

import { SelectDeliveryMode } from '@/common/enums/order'
import { Image } from '@/components/pictures/Image'
import { getPickUpPerson } from '@/session/checkout/pickUpPerson'
import type { Checkout } from '@/store/records/checkout'
import { getImageUrlByGlobal } from '@/store/theme'

import { getConsignee, getDeliveryMode } from '../checkoutFacts'
import { NoticeBar } from '../NoticeBar'
import { useRowLook } from '../rowLook'
import { Section } from '../Section'
import { MyCheckoutAddressSelector } from './MyCheckoutAddressSelector'
import { MyCheckoutTips } from './MyCheckoutTips'

const notices: Partial<Record<SelectDeliveryMode, string>> = {
  [SelectDeliveryMode.Self]: '如果提货人不一致，建议您分开下单',
  [SelectDeliveryMode.Expressage]: '如果收货人与提货人不一致，建议您分开下单',
}

/** The head of the page: how the goods reach the member, and who takes them. */
export function DeliveryInformation({ checkout }: { checkout: Checkout }) {
  const rows = useRowLook()
  const { text, mode } = getDeliveryMode(checkout)
  const notice = notices[mode]
  return (
    <>
      {notice && <NoticeBar text={notice} themeRelevant />}
      <Section isJoined>
        <View style={[rows.row, rows.ruled]}>
          <View style={rows.side}>
            <Image source={getImageUrlByGlobal('icon_deliver_car.png')} style={rows.icon} />
            <Text style={rows.label}>配送信息 </Text>
          </View>
          <Text style={rows.value}>{text}</Text>
        </View>
      </Section>
      {mode === SelectDeliveryMode.Self ? (
        <MyCheckoutTips consignee={getPickUpPerson(checkout)} />
      ) : (
        <MyCheckoutAddressSelector consignee={getConsignee(checkout)} />
      )}
    </>
  )
}
