import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'

import { CouponRuleSource } from '@/common/enums/coupon'
import { BarCode } from '@/components/codes/BarCode'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

import { copyCouponNo } from './copyCouponNo'
import { CouponCodeRow } from './CouponCodeRow'
import { useConsumeCode } from './useConsumeCode'

export interface CouponQRCodeConfig {
  couponName?: string | null
  showCouponNo?: boolean
  /** A lone number is its own code. */
  couponNo?: string | null
  /** Go before `couponNo`. Each has a code that the back end renews. */
  couponInfos?: { couponId: Id; couponNo: string | null }[] | null
  /** The tills that take offline coupons get a bar code too. */
  couponRuleSource?: CouponRuleSource
  couponCheckCode?: string | null
  /** A tap on the code of the card does nothing. */
  disabled?: boolean
  /** The member has closed the popup by its own control. */
  onCloseRefresh?: () => void
}

export function QRCodePopup({
  couponName,
  showCouponNo,
  couponNo,
  couponInfos,
  couponRuleSource,
  couponCheckCode,
  onClose,
}: CouponQRCodeConfig & { onClose: () => void }) {
  const look = useLook()
  const [index, setIndex] = useState(0)
  const chosen = couponInfos?.[index]
  const renewed = useConsumeCode(chosen?.couponNo)
  const shown = chosen ? renewed : { code: couponNo }
  const number = chosen?.couponNo ?? couponNo
  const hasBarCode = couponRuleSource === CouponRuleSource.Offline
  return (
    <View style={look.popup}>
      <View style={[look.card, hasBarCode && look.tall]}>
        <Text role="heading" numberOfLines={2} style={look.title}>
          {couponName || '券码'}
        </Text>
        <Divider />
        <CouponCodeRow {...shown} index={index} count={couponInfos?.length ?? 0} onChange={setIndex} />
        {hasBarCode && !!shown.code && <BarCode value={shown.code} style={look.barCode} />}
        <Divider />
        <View style={look.foot}>
          {showCouponNo && !!number && (
            <View style={look.numberLine}>
              <Text selectable style={look.number}>{`券号：${number}`}</Text>
              <Pressable
                role="button"
                aria-label="复制券号"
                hitSlop={12}
                onPress={() => copyCouponNo(number)}
              >
                <Text style={look.copy}>复制</Text>
              </Pressable>
            </View>
          )}
          {!!couponCheckCode && <Text style={look.checkCode}>{`校验码：${couponCheckCode}`}</Text>}
          {!showCouponNo && !couponCheckCode && <Text style={look.number}>请向店员出示此码</Text>}
        </View>
      </View>
      <ImagePlus
        src={getImageUrlByGlobal('coupon/icon-close.png')}
        alt="关闭券码"
        style={look.close}
        onClick={onClose}
      />
    </View>
  )
}

/** Phones cannot dash a single border. */
function Divider() {
  const look = useLook()
  return (
    <Svg width={look.divider.width as number} height={1}>
      <Line x1={0} y1={0.5} x2="100%" y2={0.5} stroke="#e3e3e3" strokeDasharray="4 3" />
    </Svg>
  )
}

const useLook = createLook({
  popup: { alignItems: 'center' },
  card: {
    width: 570,
    minHeight: 718,
    paddingVertical: 44,
    paddingHorizontal: 24,
    gap: 20,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#fff',
  },
  tall: { minHeight: 806 },
  title: { fontSize: 32, lineHeight: 44, fontWeight: 500, color: '#000', textAlign: 'center' },
  divider: { width: 474 },
  barCode: { width: 474, height: 96 },
  foot: { maxWidth: '100%', alignItems: 'center', gap: 8 },
  numberLine: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 16 },
  number: { flexShrink: 1, fontSize: 28, lineHeight: 40, color: '#666666' },
  copy: { fontSize: 28, lineHeight: 40, color: '#40a9ff' },
  checkCode: { fontSize: 28, lineHeight: 40, color: '#000', textAlign: 'center' },
  close: { width: 72, height: 72, marginTop: 48 },
})
