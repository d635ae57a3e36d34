import { Text, type TextStyle, View } from 'react-native'

import { ElectronicBillTitleMode, ElectronicRefundType } from '@/common/enums/receipt'
import { BarCode } from '@/components/codes/BarCode'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { scaled, useWindow } from '@/platform/window'
import type { PosReceiptDetail } from '@/services/receipts/posReceipt'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeMerchant, fitTitlePicture } from './billRules'
import { AmountItem, InfoItem, Line, Section } from './rows'

/** Lengths are design pixels. */
export interface TitleSettings {
  mode?: ElectronicBillTitleMode
  titleText?: string | null
  titleImage?: { picture?: string; width?: number | null; height?: number | null } | null
  style?:
    | (Pick<TextStyle, 'color' | 'fontSize' | 'fontWeight' | 'textAlign'> & { borderRadius?: number })
    | null
}

export function Title({
  mode,
  titleText,
  titleImage,
  style,
  mall,
}: TitleSettings & { mall?: string | null }) {
  const look = useLook()
  const screen = useWindow().width
  const px = (length: number) => scaled(length, screen)
  const { color, fontSize, fontWeight, textAlign, borderRadius } = style ?? {}
  const { width, height } = fitTitlePicture(titleImage?.width ?? 0, titleImage?.height ?? 0)
  return (
    <Section>
      {mode === ElectronicBillTitleMode.Text ? (
        <Text
          role="heading"
          numberOfLines={2}
          style={{ color, fontWeight, textAlign, fontSize: px(fontSize ?? 16) }}
        >
          {titleText || mall || '门店'}
        </Text>
      ) : (
        <Image
          source={titleImage?.picture}
          accessibilityLabel={mall ?? ''}
          style={[
            look.picture,
            { width: px(width), height: px(height), borderRadius: px(borderRadius ?? 0) },
          ]}
        />
      )}
    </Section>
  )
}

export function OrderCode({ orderNo }: { orderNo?: string | null }) {
  const look = useLook()
  if (!orderNo) return null
  return (
    <Section>
      <BarCode value={orderNo} />
      <Text selectable style={look.number}>
        {orderNo}
      </Text>
    </Section>
  )
}

const stamps = {
  [ElectronicRefundType.AllRefund]: { label: '全部退款', file: 'electronic-bill/icon_all_refund.png' },
  [ElectronicRefundType.PartRefund]: { label: '部分退款', file: 'electronic-bill/icon_part_refund.png' },
}

export function BasicInfo({ bill }: { bill: PosReceiptDetail }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const stamp = bill.refundInfo?.refundType && stamps[bill.refundInfo.refundType]
  return (
    <Section>
      <InfoItem title="会员ID" value={bill.memberId || '-'}>
        {bill.memberGrade ? <Text style={look.grade}>{bill.memberGrade}</Text> : null}
      </InfoItem>
      <Line />
      <InfoItem title="会员卡号" value={bill.cardNo} />
      <View style={look.order}>
        {stamp ? (
          <Image
            source={getImageUrlByGlobal(stamp.file)}
            accessibilityLabel={stamp.label}
            style={look.stamp}
          />
        ) : null}
        <InfoItem title="订单时间" value={bill.createTime} />
        <AmountItem title="消费金额" amount={bill.orderAmount} />
        <InfoItem title="所属专柜" value={describeMerchant(bill.merchant)} />
        <InfoItem title="小票编号" value={bill.posReceiptNo} />
        <InfoItem title="交易号" value={bill.dealNo} />
        <InfoItem title="获得积分" value={bill.totalPoint} valueStyle={{ color }} />
        <InfoItem title="购买渠道" value={bill.channel} />
      </View>
    </Section>
  )
}

const useLook = createLook({
  picture: { alignSelf: 'center' },
  number: {
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 28,
    borderRadius: 8,
    fontSize: 26,
    letterSpacing: 3,
    color: '#333',
    backgroundColor: '#f6f6f6',
  },
  grade: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 20,
    color: '#8a6420',
    backgroundColor: '#fbefd5',
  },
  order: { gap: 20 },
  stamp: { position: 'absolute', top: 40, left: 170, width: 160, height: 160, opacity: 0.8 },
})
