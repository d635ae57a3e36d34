import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { GiftOrderStatus } from '@/common/enums/gift'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ModalBackground } from '@/components/overlays/ModalBackground'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { toGiftDetail } from '@/features/reservations/reservationPages'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { askQuietly } from '@/services/client'
import { type GiftOrder, putCancelGiftOrder } from '@/services/reservations/giftReservation'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeDay } from '../../giftRules'
import { GiftSummary } from '../../GiftSummary'
import { useCardLook } from './cardLook'
import { GiftQrCodePopup } from './GiftQrCodePopup'
import { RulesPopup } from './RulesPopup'

interface Props {
  reserveGiftItem: GiftOrder
  refreshData: () => Promise<void>
}

/** A gift that the member has reserved. */
export function ReceivedGiftItem({ reserveGiftItem: order, refreshData }: Props) {
  const card = useCardLook()
  const look = useLook()
  const [popup, setPopup] = useState<'rules' | 'cancel' | 'code'>()
  const close = () => setPopup(undefined)
  const isWaiting = order.orderStatus === GiftOrderStatus.NotBing

  function closeCode() {
    close()
    // The gift may have been handed over by now. The member has asked for nothing, and hears of no failure.
    void askQuietly(refreshData)
  }

  const cancel = useAction(
    () =>
      showLoadingWhile({ title: '取消中' }, async () => {
        await putCancelGiftOrder({ giftQrCodeList: [order.qrCode], orderNo: order.orderNo ?? '' })
        await refreshData()
      }).finally(close),
    '接口错误',
  )

  return (
    <View role="listitem" style={card.card}>
      <View style={card.head}>
        <Text role="heading" numberOfLines={1} style={[card.titles, card.title]}>
          {order.ruleName}
        </Text>
        <Pressable role="button" aria-label="核销二维码" hitSlop={16} onPress={() => setPopup('code')}>
          <ImagePlus src={getImageUrlByGlobal('member-center/template-two-qrcode.png')} style={look.code} />
        </Pressable>
      </View>
      <Pressable
        role="link"
        disabled={!isWaiting}
        style={card.gift}
        onPress={() => toGiftDetail(order.ruleId, order.code)}
      >
        <GiftSummary
          name={order.name}
          facts={[
            !!order.receivePlace && `领取地点：${order.receivePlace}`,
            `领取时间：${describeDay(order.orderTime)}`,
          ]}
          imageUrl={order.imageUrl}
          label={order.imageTag}
        />
      </Pressable>
      <View style={look.bottom}>
        <Pressable role="button" hitSlop={16} style={card.link} onPress={() => setPopup('rules')}>
          <Text style={card.note}>使用规则</Text>
          <View style={look.triangle} />
        </Pressable>
        <ThemeButton
          type={isWaiting ? 'primary' : 'default'}
          disabled={!isWaiting}
          style={look.status}
          onPress={() => setPopup('cancel')}
        >
          {isWaiting ? '取消预约' : order.orderStatus === GiftOrderStatus.Binded ? '已领取' : '已过期'}
        </ThemeButton>
      </View>
      <RulesPopup
        title="使用规则"
        isOpened={popup === 'rules'}
        description={order.receiveExplain}
        onClose={close}
      />
      <GiftQrCodePopup
        name={order.name}
        isOpened={popup === 'code'}
        qrcode={order.qrCode}
        onClose={closeCode}
      />
      <CancelDialog visible={popup === 'cancel'} onConfirm={cancel.run} onClose={close} />
    </View>
  )
}

function CancelDialog({
  visible,
  onConfirm,
  onClose,
}: {
  visible: boolean
  onConfirm: () => void
  onClose: () => void
}) {
  const look = useLook()
  return (
    <Modal visible={visible} animation="fade" label="请确定取消预约" onLeave={onClose}>
      <ModalBackground style={look.dialog}>
        <Text role="heading" style={look.question}>
          请确定取消预约
        </Text>
        <Text style={look.warning}>取消后则无法领取礼品，如有需要请重新预约</Text>
        <View style={look.answers}>
          <ThemeButton type="default" style={look.answer} onPress={onClose}>
            取消
          </ThemeButton>
          <ThemeButton style={look.answer} onPress={onConfirm}>
            确定
          </ThemeButton>
        </View>
      </ModalBackground>
    </Modal>
  )
}

const useLook = createLook({
  code: { width: 44, height: 44 },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 28,
    paddingTop: 0,
  },
  triangle: { marginTop: 8, borderWidth: 8, borderColor: 'transparent', borderTopColor: '#999999' },
  status: { minWidth: 196, minHeight: 60, fontSize: 26 },
  dialog: { width: 620, gap: 24, padding: 40, borderRadius: 24, backgroundColor: '#fff' },
  question: { fontSize: 34, fontWeight: 700, color: '#111111', textAlign: 'center' },
  warning: { fontSize: 26, lineHeight: 40, color: '#666666', textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 24, marginTop: 16 },
  answer: { flex: 1, minHeight: 80 },
})
