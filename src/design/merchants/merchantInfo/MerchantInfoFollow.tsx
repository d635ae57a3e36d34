import { Text } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MerchantSimpleInfo } from '@/services/merchants/merchant'
import { getImageUrlByGlobal } from '@/store/theme'

import { MerchantInfoMode } from './settings'
import { useMerchantFollow } from './useMerchantFollow'

interface Props {
  merchantId: number
  merchant?: MerchantSimpleInfo
  mode: MerchantInfoMode
  onSensorsUpdate?: (shopClickType: string) => void
}

/** The button by which a member follows a merchant, and stops. */
export function MerchantInfoFollow({ merchantId, merchant, mode, onSensorsUpdate }: Props) {
  const look = useLook()
  const { isFollowed, onPress } = useMerchantFollow(merchantId, merchant, () => onSensorsUpdate?.('收藏店铺'))
  const isOnCover = mode !== MerchantInfoMode.Two

  // "关注" would be wrong for those who follow the merchant already.
  if (isFollowed === undefined) return null
  if (isFollowed && !isOnCover)
    return (
      <ThemeButton type="default" style={look.wide} onPress={onPress}>
        已关注
      </ThemeButton>
    )
  if (isFollowed)
    return (
      <ThemeButton aria-label="已关注" style={[look.narrow, look.white]} onPress={onPress}>
        <ImagePlus src={getImageUrlByGlobal('icon%EF%BC%8FFollowing%402x%20(1).png')} style={look.icon} />
      </ThemeButton>
    )
  const icon = isOnCover ? 'icon%EF%BC%8FFollowing%402x.png' : 'merchant-info-subscribe.png'
  return (
    <ThemeButton style={[look.wide, !isOnCover && look.white]} onPress={onPress}>
      <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
      <Text style={[look.label, { color: isOnCover ? '#fff' : '#000' }]}>关注</Text>
    </ThemeButton>
  )
}

const useLook = createLook({
  wide: { minWidth: 136, height: 56, borderRadius: 28, flexDirection: 'row', fontSize: 24 },
  narrow: { width: 56, height: 56, borderRadius: 28 },
  white: { backgroundColor: '#fff', borderWidth: 2, borderColor: '#e3e3e3' },
  icon: { width: 32, height: 32 },
  label: { marginLeft: 6, fontSize: 24, fontWeight: 500 },
})
