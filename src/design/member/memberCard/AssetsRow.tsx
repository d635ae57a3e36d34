import { Fragment } from 'react'
import { Pressable, Text, View } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { createLook } from '@/components/look'

import { MemberAssetsEntityId } from '../memberAssets/assets'
import { useAsset } from '../memberAssets/useAsset'
import { useOpenAsset } from '../memberAssets/useOpenAsset'
import { type ConfiguredBoard, MemberCardController } from './settings'

const { Point, Coupon, BalanceVoucher } = MemberAssetsEntityId

interface Props {
  controller: MemberCardController[]
  /** The balance coupons, which the operator names. */
  voucher?: ConfiguredBoard
  color: string
}

/** The member's points and coupons in one line. */
export function AssetsRow({ controller, voucher, color }: Props) {
  const look = useLook()
  const entries = [
    controller.includes(MemberCardController.Point) && { id: Point, name: '积分' },
    controller.includes(MemberCardController.Coupon) && { id: Coupon, name: '优惠券' },
    !!voucher?.active && { id: BalanceVoucher, name: voucher.name || voucher.defaultName },
  ].filter((entry) => entry !== false)
  if (!entries.length) return null
  return (
    <View style={look.row}>
      {entries.map((entry, index) => (
        <Fragment key={entry.id}>
          {index > 0 && <Text style={look.divider}>|</Text>}
          <AssetEntry {...entry} color={color} />
        </Fragment>
      ))}
    </View>
  )
}

function AssetEntry({ id, name, color }: { id: MemberAssetsEntityId; name: string; color: string }) {
  const look = useLook()
  const value = useAsset(id)
  const amount = value == null ? '-' : formatPointAmount(value)
  const open = useOpenAsset()
  return (
    <Pressable
      role="link"
      aria-label={`${name} ${amount}`}
      hitSlop={12}
      onPress={() => open({ id, name }, value)}
    >
      <Text style={[look.name, { color }]}>
        {`${name} `}
        <Text style={look.value}>{amount}</Text>
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 32, paddingBottom: 24 },
  divider: { fontSize: 24, color: '#ccc' },
  name: { fontSize: 26, lineHeight: 36 },
  value: { fontWeight: '700' },
})
