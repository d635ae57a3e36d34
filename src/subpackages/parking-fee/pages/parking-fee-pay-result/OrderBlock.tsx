import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { secondToDate } from '@/common/pure/durations'
import { formatPrice } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Fact } from '@/components/texts/Fact'
import { Price } from '@/components/texts/Price'
import type { CarparkOrderDetail } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

const discounts = [
  { title: '会员权益抵扣', money: 'consumeDiscount', minutes: 'consumeDiscountMinute' },
  { title: '停车券抵扣', money: 'couponDiscount', minutes: 'couponDiscountMinute' },
  { title: '积分抵扣', money: 'pointDiscount', minutes: undefined },
  { title: '共计抵扣', money: 'totalDiscount', minutes: 'totalDiscountMinute' },
] as const

export function OrderBlock({ order }: { order: CarparkOrderDetail }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const [moreInfoShow, setMoreInfoShow] = useState(false)
  return (
    <View style={look.block}>
      <View style={look.head}>
        <Text style={look.strong}>绑定车辆</Text>
        <Text style={look.strong}>{order.carNumber}</Text>
      </View>
      <Fact isBill label="订单编号">
        {order.orderNumber}
      </Fact>
      <Fact isBill label="车场名称">
        {order.carparkName}
      </Fact>
      <Fact isBill label="入场时间">
        {order.entryTime}
      </Fact>
      <Fact isBill label="缴费时间">
        {order.payTime}
      </Fact>
      <Fact isBill label="停车时长">
        {secondToDate(order.parkingTimeSec ?? 0)}
      </Fact>
      {moreInfoShow && (
        <Fact isBill label="缴费金额">
          ¥{formatPrice(order.totalAmount ?? 0)}
        </Fact>
      )}
      {moreInfoShow &&
        discounts.map(({ title, money, minutes }) => (
          <Fact key={title} isBill label={title}>
            -¥{formatPrice(order[money] ?? 0)}
            {minutes && <Text style={look.separator}> | </Text>}
            {minutes && `${Number(order[minutes] ?? 0)}分钟`}
          </Fact>
        ))}
      <Fact isBill label="实付金额">
        <Price amount={order.paidAmount ?? 0} style={{ color }} yuanStyle={look.integer} />
      </Fact>
      <Pressable
        role="button"
        aria-expanded={moreInfoShow}
        style={look.toggle}
        onPress={() => setMoreInfoShow(!moreInfoShow)}
      >
        <Text style={look.toggleText}>{moreInfoShow ? '收起' : '查看全部信息'}</Text>
        <ImagePlus
          src={getImageUrlByGlobal('dropdown.svg')}
          style={[look.arrow, moreInfoShow && look.unfolded]}
        />
      </Pressable>
    </View>
  )
}

const useLook = createLook(
  {
    block: {
      gap: 18,
      marginHorizontal: 32,
      paddingHorizontal: 32,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    head: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginBottom: 8,
      paddingVertical: 28,
      borderBottomWidth: 1,
      borderColor: '#eee',
    },
    toggleText: { fontSize: 26, color: '#666' },
    strong: { fontSize: 30, fontWeight: 600, color: '#000' },
    separator: { color: '#ccc' },
    integer: { fontSize: 40, fontWeight: 600 },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      paddingVertical: 28,
    },
    arrow: { width: 28, height: 28 },
    unfolded: { transform: [{ rotate: '180deg' }] },
  },
  {
    block: {
      marginHorizontal: 0,
      borderRadius: 0,
      borderTopWidth: 1,
      borderColor: '#000',
      backgroundColor: 'transparent',
    },
  },
)
