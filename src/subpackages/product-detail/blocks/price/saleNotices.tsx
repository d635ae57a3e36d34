/*
 * Holds the small notices that stand near a price: a coming flash sale, a booked reservation, the
 * final payment of a presale and the size of a group. They are independent of one another and
 * share only the styles and, for the flash sale and the final payment, the format of moments.
 * BookedPanel builds on ReservationSteps, while the others lay out their own content. Each leaves
 * out the optional parts for which it has no data.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { FlashSaleStatus } from '@/common/enums/product'
import { dateFormat } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import type { PresaleActivity } from '@/services/promotions/presale'
import type { Amount, GoodsFlashSale } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

import { ReservationSteps } from './ReservationPlan'

/**
 * Month, day and time without the year. It takes the flash sale's numeric start as well as the
 * string times of a final payment.
 */
const momentText = (moment: string | number) => dateFormat('m月d日HH:MM', moment)

export function FlashSaleNotice({
  flashSale: { startTime, price, status },
  onRemind,
}: {
  flashSale: GoodsFlashSale
  /**
   * The reminder button needs this callback, a start time and the status NotStarted together. The
   * callback gets the raw start time, not the formatted text.
   */
  onRemind?: (startTime: number) => void
}) {
  // The start time is tested with !! because a bare 0 before && would itself be rendered as text.
  const look = useLook()
  return (
    <View>
      <Image source={getImageUrlByGlobal('triangle@2x.png')} accessibilityLabel="" style={look.pointer} />
      <View style={look.notice}>
        <Text style={look.title}>秒杀预告</Text>
        <Text style={look.text}>
          {!!startTime && momentText(startTime)} <Price sign="秒杀价 ¥" amount={price} />
        </Text>
        {onRemind && !!startTime && status === FlashSaleStatus.NotStarted && (
          <Pressable role="button" hitSlop={11} style={look.remind} onPress={() => onRemind(startTime)}>
            <Image
              source={getImageUrlByGlobal('icon%EF%BC%8Fremind%402x.png')}
              accessibilityLabel=""
              contentFit="fill"
              style={StyleSheet.absoluteFill}
            />
            <Text style={look.remindText}>提醒</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}

/**
 * The label, the hint and the single reached step are fixed here, so the panel suits only a member
 * who has booked and not yet bought.
 */
export function BookedPanel({ activity }: { activity?: PresaleActivity | null }) {
  const look = useLook()
  // Only the first round is read. A missing activity or an empty list of rounds gives undefined,
  // which removes the window with its triangle but keeps the steps.
  const period = activity?.rounds?.[0]?.timePeriod
  return (
    <ReservationSteps label="预约中" hint="预约后请及时抢购喔～" rules={activity?.description} reached={1}>
      {!!period && (
        <View style={look.window}>
          <Image
            source={getImageUrlByGlobal('triangle@2x-2.png')}
            accessibilityLabel=""
            style={look.triangle}
          />
          <Text style={look.remark}>{period}</Text>
        </View>
      )}
    </ReservationSteps>
  )
}

export interface FinalPayment {
  amount: Amount
  startTime: string
  endTime: string
}

/**
 * The two no-break spaces in the sign hold 尾款: and ¥ together on one line. The payment window
 * follows the amount as the child of Price, in full-width brackets.
 */
export function FinalPaymentLine({ amount, startTime, endTime }: FinalPayment) {
  const look = useLook()
  return (
    <Price sign={'尾款:\u00a0\u00a0¥'} amount={amount} style={look.remark}>
      （{momentText(startTime)}-{momentText(endTime)}）
    </Price>
  )
}

/**
 * An unknown size leaves just 人团. The count is compared with undefined, so 0 still shows as 已拼0件,
 * whereas a plain truth test would put a bare 0 outside a Text.
 */
export function GroupLine({ size, groupedCount }: { size?: number | null; groupedCount?: number }) {
  const look = useLook()
  return (
    <View style={look.group}>
      <View style={look.people}>
        <Image
          source={getImageUrlByGlobal('icon / people@2x.png')}
          accessibilityLabel=""
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
        <Text style={look.size}>{size ?? ''}人团</Text>
      </View>
      {groupedCount !== undefined && <Text style={look.remark}>已拼{groupedCount}件</Text>}
    </View>
  )
}

/**
 * In people, the left padding of 44 keeps the text off the left part of the picture. The picture
 * is stretched to the box, so it grows along when a larger number needs more than the minimum
 * width.
 */
const useLook = createLook({
  pointer: { width: 24, height: 12, marginLeft: 48 },
  triangle: { width: 24, height: 12 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#fdeee7',
  },
  title: { fontSize: 24, fontWeight: 600, color: '#f0553f' },
  text: { flex: 1, fontSize: 24, color: '#333' },
  remind: { width: 96, height: 44, alignItems: 'center', justifyContent: 'center' },
  remindText: { fontSize: 22, color: '#fff' },
  window: { alignItems: 'center' },
  remark: { fontSize: 24, color: '#666' },
  group: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  people: { minWidth: 128, minHeight: 36, justifyContent: 'center', paddingLeft: 44, paddingRight: 8 },
  size: { fontSize: 22, color: '#f0553f' },
})
