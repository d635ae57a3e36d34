import { useState } from 'react'
import { ScrollView, Text } from 'react-native'

import { dateFormat, parseDate } from '@/common/pure/dates'
import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { tellThen } from '@/components/overlays/tellThen'
import { PartFailure } from '@/components/states/PartFailure'
import { DatePicker } from '@/features/reservations/DatePicker'
import { FootButton } from '@/features/reservations/FootButton'
import { reservedGifts } from '@/features/reservations/reservationPages'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { useWindow } from '@/platform/window'
import { askQuietly } from '@/services/client'
import {
  getMemberGiftListByCurrentRule,
  type GiftProductRuleInfo,
  postGiftOrder,
} from '@/services/reservations/giftReservation'
import { orderOnce } from '@/session/orderOnce'

import { GiftChoice } from './GiftChoice'
import {
  type ChosenGift,
  getEndDate,
  getStartDate,
  getTag,
  isReady,
  toggleGift,
  writeLines,
} from './giftRules'
import { TimeQuantumPopup } from './TimeQuantumPopup'

interface Props {
  giftRuleInfo: GiftProductRuleInfo
  isOpened: boolean
  onClose: () => void
  /** Called a moment after a reservation. */
  refreshData?: () => unknown
}

const TIME_TO_READ = 1000

/** Chooses gifts of a rule, each with a day and a slot, and reserves them. Choices outlast a closing, but not the rule. */
export const ReserveGiftPopup = (props: Props) => <Sheet key={props.giftRuleInfo.ruleId} {...props} />

function Sheet({ giftRuleInfo, isOpened, onClose, refreshData }: Props) {
  const { ruleId, ruleName, bookableQuantity, giftProductInfoList } = giftRuleInfo
  const look = useLook()
  const { height } = useWindow()
  const gifts = giftProductInfoList ?? []

  // A page above this one may have reserved or cancelled.
  const reserved = useLoadOnShow(
    async () => (await getMemberGiftListByCurrentRule(String(ruleId))).data ?? [],
    [],
    '接口错误',
  )
  useLoadingIndicator(reserved.loading && !reserved.data)

  const [tapped, setTapped] = useState<ChosenGift[]>([])
  // A gift that got its tag after it was chosen could not be released again.
  const chosen = tapped.filter(({ code }) =>
    gifts.some((gift) => gift.code === code && !getTag(gift, reserved.data)),
  )
  const choiceOf = (code?: string) => chosen.find((each) => each.code === code)
  const change = (code: string, times: Partial<ChosenGift>) =>
    setTapped(chosen.map((each) => (each.code === code ? { ...each, ...times } : each)))

  // Each tap makes a new date picker, which starts on its own gift's day.
  const [dayPick, setDayPick] = useState({ code: '', taps: 0 })
  const [slotPick, setSlotPick] = useState({ code: '', isOpened: false })
  const dayGift = choiceOf(dayPick.code)
  const slotGift = choiceOf(slotPick.code)
  const closeSlots = () => setSlotPick({ ...slotPick, isOpened: false })
  if (dayPick.code && !dayGift) setDayPick({ ...dayPick, code: '' })

  const reserve = useAction(
    async () => {
      const giftList = writeLines(chosen, ruleId)
      await orderOnce(
        () => showLoadingWhile({ title: '预约中', mask: true }, () => postGiftOrder({ giftList })),
        reservedGifts,
      )
      setTapped([])
      reserved.update((earlier) => [...earlier, ...giftList])
      void askQuietly(reserved.reload)
      onClose()
      return tellThen({ title: '预约成功' }, () => askQuietly(() => refreshData?.()), TIME_TO_READ)
    },
    '接口错误',
    { holdsPage: true },
  )

  return (
    <>
      <BottomSheet
        visible={isOpened}
        label={ruleName ?? ''}
        hideHeader
        enableThemeBackground
        onLeave={onClose}
      >
        <Text role="heading" numberOfLines={1} style={look.title}>
          {ruleName}
        </Text>
        {reserved.failed && <PartFailure text="预约记录加载失败" onRetry={reserved.reload} />}
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{ height: height * 0.6 }}
          contentContainerStyle={look.gifts}
        >
          {drawRows(gifts, (gift) => (
            <GiftChoice
              key={gift.code}
              gift={gift}
              tag={getTag(gift, reserved.data)}
              choice={choiceOf(gift.code)}
              onToggle={() => setTapped(toggleGift(chosen, gift, bookableQuantity ?? 1))}
              onPickDay={() => setDayPick({ code: gift.code, taps: dayPick.taps + 1 })}
              onPickSlot={() => setSlotPick({ code: gift.code, isOpened: true })}
            />
          ))}
        </ScrollView>
        <FootButton label="完成" disabled={!isReady(chosen) || reserve.running} onPress={reserve.run} />
      </BottomSheet>
      {dayGift && (
        <DatePicker
          key={dayPick.taps}
          visibleData
          value={dayGift.orderDate ? parseDate(dayGift.orderDate) : undefined}
          start={getStartDate(dayGift)}
          end={getEndDate(dayGift)}
          onChange={(day) =>
            change(dayGift.code, { orderDate: dateFormat('YYYY/mm/dd', day), orderTime: '' })
          }
        />
      )}
      <TimeQuantumPopup
        isOpened={slotPick.isOpened}
        receiveDate={slotGift?.orderDate ?? ''}
        timeQuantum={slotGift?.receiveTimeSection ?? []}
        onChange={(orderTime) => {
          change(slotPick.code, { orderTime })
          closeSlots()
        }}
        onClose={closeSlots}
      />
    </>
  )
}

const useLook = createLook({
  title: { padding: 32, fontSize: 32, fontWeight: 700, color: '#111111', textAlign: 'center' },
  gifts: { gap: 20, paddingHorizontal: 32, paddingBottom: 12 },
})
