import { type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { secondToDate } from '@/common/pure/durations'
import { formatPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { CarparkOrderDetail } from '@/services/parking/carpark'
import { getImageUrlByGlobal } from '@/store/theme'

const discounts = [
  { title: '会员权益抵扣', money: 'consumeDiscount', minutes: 'consumeDiscountMinute' },
  { title: '停车券抵扣', money: 'couponDiscount', minutes: 'couponDiscountMinute' },
  { title: '积分抵扣', money: 'pointDiscount', minutes: undefined },
  { title: '共计抵扣', money: 'totalDiscount', minutes: 'totalDiscountMinute' },
] as const

export function OrderBlock({ order = {} }: { order?: Partial<CarparkOrderDetail> }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const [moreInfoShow, setMoreInfoShow] = useState(false)
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(order.paidAmount ?? 0)
  return (
    <View style={look.block}>
      <View style={[look.line, look.head]}>
        <Text style={look.strong}>绑定车辆</Text>
        <Text style={[look.value, look.strong]}>{order.carNumber}</Text>
      </View>
      <Line title="订单编号">{order.orderNumber}</Line>
      <Line title="车场名称">{order.carparkName}</Line>
      <Line title="入场时间">{order.entryTime}</Line>
      <Line title="缴费时间">{order.payTime}</Line>
      <Line title="停车时长">{secondToDate(order.parkingTimeSec ?? 0)}</Line>
      {moreInfoShow && <Line title="缴费金额">¥{formatPrice(order.totalAmount ?? 0)}</Line>}
      {moreInfoShow &&
        discounts.map(({ title, money, minutes }) => (
          <Line key={title} title={title}>
            -¥{formatPrice(order[money] ?? 0)}
            {minutes && <Text style={look.separator}> | </Text>}
            {minutes && `${Number(order[minutes] ?? 0)}分钟`}
          </Line>
        ))}
      <Line title="实付金额">
        <Text style={{ color }}>
          ￥<Text style={look.integer}>{integer}</Text>.{fraction}
        </Text>
      </Line>
      <Pressable
        role="button"
        aria-expanded={moreInfoShow}
        style={look.toggle}
        onPress={() => setMoreInfoShow(!moreInfoShow)}
      >
        <Text style={look.title}>{moreInfoShow ? '收起' : '查看全部信息'}</Text>
        <ImagePlus
          src={getImageUrlByGlobal('dropdown.svg')}
          style={[look.arrow, moreInfoShow && look.unfolded]}
        />
      </Pressable>
    </View>
  )
}

function Line({ title, children }: { title: string; children?: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.line}>
      <Text style={look.title}>{title}</Text>
      <Text style={look.value}>{children}</Text>
    </View>
  )
}

const useLook = createLook(
  {
    block: { marginHorizontal: 32, paddingHorizontal: 32, borderRadius: 16, backgroundColor: '#fff' },
    line: { flexDirection: 'row', alignItems: 'baseline', gap: 32, paddingVertical: 10 },
    head: { marginBottom: 16, paddingVertical: 28, borderBottomWidth: 1, borderColor: '#eee' },
    title: { fontSize: 26, color: '#666' },
    value: { flex: 1, fontSize: 26, color: '#000', textAlign: 'right' },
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
