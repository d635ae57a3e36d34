import { type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { CreditEshopOrderStatus } from '@/common/enums/creditShop'
import { calcRemainingTime } from '@/common/pure/durations'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { toLogisticsDetail } from '@/features/orders/orderPages'
import { getImageUrlByGlobal } from '@/store/theme'

import { CreditOrderCard } from './CreditOrderCard'
import {
  type CreditOrderActions,
  getButtons,
  getStatusLabel,
  type ListedCreditOrder,
} from './creditOrderRules'

/** An order with what can be done with it. Its host gives it a key of its id and its status. */
export function MyCreditShopOrdersItem({
  order,
  actions,
}: {
  order: ListedCreditOrder
  actions: CreditOrderActions
}) {
  const look = useLook()
  const { isSimple } = useThemeTones()
  const deadline = order.orderStatus === CreditEshopOrderStatus.Created ? order.deadline : undefined
  const [hasLapsed, setLapsed] = useState(() => !!deadline && deadline <= Date.now())
  const buttons = getButtons(order)
  const emphasis = isSimple ? 'primary' : 'text'
  return (
    <CreditOrderCard
      order={order}
      statusLabel={getStatusLabel(order, hasLapsed ? CreditEshopOrderStatus.Closed : order.orderStatus)}
      news={
        deadline && !hasLapsed ? (
          <CountDown deadline={deadline} onEnd={() => setLapsed(true)} />
        ) : (
          <Logistics order={order} />
        )
      }
      buttons={
        buttons.length > 0 &&
        buttons.map(({ label, action }, index) => (
          <ThemeButton
            key={label}
            type={index ? 'default' : emphasis}
            style={[
              look.button,
              (index > 0 || isSimple) && look.outlined,
              index > 0 && !isSimple && look.black,
            ]}
            onPress={() => actions[action](order)}
          >
            {label}
          </ThemeButton>
        ))
      }
    />
  )
}

function CountDown({ deadline, onEnd }: { deadline: number; onEnd: () => void }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(deadline, onEnd))
  return (
    <NewsLine icon="icon_clock.png">
      <Text style={look.message}>
        将于
        <Text
          style={{ color: primary }}
        >{`${day === '0' ? '' : `${day}天`}${hour}小时${minute}分钟${second}秒`}</Text>
        后自动取消
      </Text>
    </NewsLine>
  )
}

function Logistics({ order: { orderId, traces, deliveryMode } }: { order: ListedCreditOrder }) {
  const look = useLook()
  const trace = traces?.[0]
  if (!trace) return null
  return (
    <Pressable
      role="link"
      onPress={() => toLogisticsDetail({ id: orderId, deliveryModeId: deliveryMode?.id })}
    >
      <NewsLine icon="icon_transport.png">
        <Text numberOfLines={2} style={look.message}>
          {trace.message}
        </Text>
        <Text style={look.time}>{trace.time}</Text>
      </NewsLine>
    </Pressable>
  )
}

function NewsLine({ icon, children }: { icon: string; children: ReactNode }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={look.news}>
      <View style={[look.badge, { backgroundColor: primary }]}>
        <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      </View>
      <View style={look.texts}>{children}</View>
    </View>
  )
}

const useLook = createLook({
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#f6f6f6',
  },
  badge: { padding: 8, borderRadius: 22 },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 4 },
  message: { fontSize: 24, color: '#333' },
  time: { fontSize: 22, color: '#999' },
  button: { minWidth: 140, minHeight: 60, paddingHorizontal: 16, fontSize: 24 },
  outlined: { borderWidth: 1, borderColor: '#000' },
  black: { color: '#000' },
})
