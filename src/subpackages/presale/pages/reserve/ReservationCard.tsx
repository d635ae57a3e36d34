import { Pressable, Text, View } from 'react-native'

import { BtnLabelEnum } from '@/common/enums/product'
import { dateFormat } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { openProduct } from '@/features/goods/openProduct'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { PresaleReservation } from '@/services/promotions/presale'

import { PresalePrice } from '../../PresalePrice'

/** Whatever its button says, it leads to the product, which knows best what can be done. */
export function ReservationCard(reservation: PresaleReservation) {
  const { productId, goodsId, productName, picUrl, price, buyStartDate, status } = reservation
  const look = useLook()
  const isBuying = status === BtnLabelEnum.Buying
  const waiting = status === BtnLabelEnum.BuyFinish ? '抢购结束' : '等待抢购'
  const open = () => openProduct(productId, goodsId)

  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={open}>
      <View style={look.top}>
        <RNProductWatermark pictureUrl={picUrl} style={look.picture} />
        <View style={look.content}>
          <Text numberOfLines={2} style={look.name}>
            {productName}
          </Text>
          <PresalePrice value={price} />
          {!!buyStartDate && (
            <View style={look.time}>
              <Text style={look.timeText}>抢购时间</Text>
              <Text style={look.timeText}>{dateFormat('YYYY-mm-dd HH:MM', buyStartDate)}</Text>
            </View>
          )}
        </View>
      </View>
      <Pressable role="button" hitSlop={10} style={[look.button, !isBuying && look.disabled]} onPress={open}>
        <Text style={[look.label, !isBuying && look.disabledLabel]}>{isBuying ? '立即抢购' : waiting}</Text>
      </Pressable>
    </Pressable>
  )
}

const useLook = createLook({
  card: { gap: 20, marginTop: 20, padding: 32, backgroundColor: '#fff' },
  top: { flexDirection: 'row', gap: 24 },
  picture: { width: 200, height: 200, borderRadius: 16, backgroundColor: '#f6f6f6' },
  content: { flex: 1, justifyContent: 'space-between' },
  name: { minHeight: 72, fontSize: 28, lineHeight: 36, color: '#333' },
  time: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  timeText: { fontSize: 24, color: '#999' },
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 24,
    borderWidth: 2,
    borderRadius: 24,
    borderColor: '#007046',
    backgroundColor: '#007046',
  },
  disabled: { borderColor: '#e3e3e3', backgroundColor: '#fff' },
  label: { fontSize: 24, color: '#fff' },
  disabledLabel: { color: '#000' },
})
