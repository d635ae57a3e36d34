import { Pressable, Text, View } from 'react-native'

import { EntranceCouponInfoStatus } from '@/common/enums/mallActivity'
import { QRCode } from '@/components/codes/QRCode'
import type { Load } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { OrderedActivity } from '@/features/activities/orders/OrderedActivity'
import { isRoundOver } from '@/features/activities/orders/ticketOrderRules'
import { TicketPrice } from '@/features/activities/TicketPrice'
import { listPricePieces } from '@/features/activities/ticketPrices'
import { ticketAfterSaleUrl } from '@/features/after-sale/afterSalePages'
import { appRouter } from '@/platform/navigation/appRouter'
import type { EntranceCouponInfo, TicketPurchaseRecord } from '@/services/activities/ticketPurchaseRecords'
import { getImageUrlByGlobal } from '@/store/theme'

import { Block } from './orderBlocks'

/** The activity of an order, and what lets the member in. */
export function EntranceCodes({ record, code }: { record: TicketPurchaseRecord; code: Load<string> }) {
  const look = useLook()
  const { mallActivityInfo, ticketInfo } = record
  const codes = ticketInfo?.entranceCouponInfos ?? []
  const isUsable = codes.some(({ statusName }) => statusName === '待使用')
  useLoadingIndicator(isUsable && code.loading && !code.data)
  const unitPrice = listPricePieces(ticketInfo?.salesUnitPrice, ticketInfo?.pointUnitPrice, [0, '元'])
  return (
    <Block>
      <OrderedActivity
        picture={mallActivityInfo?.picture?.url}
        name={mallActivityInfo?.name}
        price={<TicketPrice pieces={unitPrice} />}
        quantity={ticketInfo?.purchasedQuantity}
      />
      {isUsable && !!code.data && <QRCode value={code.data} size={300} style={look.code} />}
      {isUsable && code.failed && <PartFailure text="订单二维码加载失败" onRetry={code.reload} />}
      {isRoundOver(record) && (
        <Text style={look.late}>您报名的场次已结束，无法继续参加，如有疑问请联系客服处理</Text>
      )}
      {codes.length > 0 && (
        <Text role="heading" style={look.title}>
          券码信息（{ticketInfo?.couponCanUseQuantity ?? 0}张可用）
        </Text>
      )}
      {drawRows(codes, (each) => (
        <CodeLine key={each.couponNo} {...each} />
      ))}
    </Block>
  )
}

function CodeLine({ couponNo, status, statusName, afterSalesId }: EntranceCouponInfo) {
  const look = useLook()
  const { primary } = useThemeTones()
  const touchArea = useTouchArea()
  const isUsable = status === EntranceCouponInfoStatus.Enabled
  const state = <Text style={[look.text, { color: isUsable ? primary : '#999' }]}>{statusName}</Text>
  return (
    <View style={look.line}>
      <Text style={look.text}>· {couponNo}</Text>
      {!isUsable && afterSalesId ? (
        <Pressable
          role="link"
          {...touchArea}
          style={look.line}
          onPress={() => appRouter.navigateTo({ url: ticketAfterSaleUrl(afterSalesId) })}
        >
          {state}
          <ImagePlus src={getImageUrlByGlobal('icon_action_arrow_right_gray.png')} style={look.arrow} />
        </Pressable>
      ) : (
        state
      )}
    </View>
  )
}

const useLook = createLook({
  code: { alignSelf: 'center', marginVertical: 24 },
  late: { fontSize: 24, textAlign: 'center', color: '#c0311a' },
  title: { fontSize: 28, fontWeight: 500, color: '#000' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 26, color: '#333' },
  arrow: { width: 28, height: 28 },
})
