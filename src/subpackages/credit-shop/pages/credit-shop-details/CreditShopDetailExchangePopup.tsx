import { useState } from 'react'
import { Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { Stepper } from '@/components/inputs/Stepper'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { Cover } from '@/components/pictures/Cover'
import type { CreditProductDetail } from '@/services/points/creditShop'

import { PointsPrice } from '../../PointsPrice'
import { getLimitCount, getMostPieces } from './offerRules'

interface Props {
  isOpened: boolean
  creditProductDetail: CreditProductDetail
  /** The work of an action. */
  onSubmit: (quantity: number) => unknown
  onClosePopupOpened: () => void
}

/** Asks how many. */
export function CreditShopDetailExchangePopup({
  isOpened,
  creditProductDetail: offer,
  onSubmit,
  onClosePopupOpened: close,
}: Props) {
  const look = useLook()
  const [wanted, setWanted] = useState(1)
  const { picUrl, point, salesPrice } = offer.creditProduct
  const limit = getLimitCount(offer.rules ?? [])
  const most = getMostPieces(offer)
  const quantity = Math.min(Math.max(wanted, 1), most)
  const submit = useAction(() => onSubmit(quantity))
  return (
    <BottomSheet title="选择数量" visible={isOpened} onLeave={close}>
      <View style={look.body}>
        <View style={look.goods}>
          <Cover src={picUrl} mode="aspectFill" style={look.picture} />
          <PointsPrice point={point} cash={salesPrice} />
        </View>
        <View style={look.row}>
          <Text style={look.label}>兑换数量</Text>
          <Text style={look.limit}>{limit ? `限购${limit}件` : ''}</Text>
          <Stepper count={quantity} max={most} onChange={setWanted} />
        </View>
        <ThemeButton style={look.button} onPress={submit.run}>
          确定
        </ThemeButton>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  body: { padding: 32 },
  goods: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 32,
    paddingBottom: 32,
    borderBottomWidth: 2,
    borderColor: '#e3e3e3',
  },
  picture: { width: 200, height: 200, borderRadius: 8 },
  row: { minHeight: 124, marginBottom: 100, flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { fontSize: 26, fontWeight: 500, color: '#000' },
  limit: { flex: 1, fontSize: 22, color: '#c0311a' },
  button: { height: 80, borderRadius: 54, fontSize: 28 },
})
