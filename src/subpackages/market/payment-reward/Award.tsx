import { View } from 'react-native'

import { PayAwardEventMarketStepAwardItemCouponStatus as Status } from '@/common/enums/payAward'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ClaimCoupon } from '@/features/coupons/card/ClaimCoupon'
import { getCouponProps, getGameUrl } from '@/features/payment/rewards'
import { appRouter } from '@/platform/navigation/appRouter'
import type { PayAwardStepItem } from '@/services/payment/payAward'

const buttons: Record<Status, { text: string; disabled: boolean }> = {
  [Status.NotReachStep]: { text: '未达成', disabled: true },
  [Status.WaitForRecieveing]: { text: '立即领取', disabled: false },
  [Status.Available]: { text: '去使用', disabled: false },
  [Status.WaitForRecieveingButExceedLimit]: { text: '已达上限', disabled: true },
}

interface Props {
  award: PayAwardStepItem
  isBusy: boolean
  /** Claims it, or leads to where it is used. */
  onPress: () => void
}

/** An award, and what can be done with it now. A draw has no state: its game tells how many there are. */
export function Award({ award, isBusy, onPress }: Props) {
  const look = useLook()
  const { pictureUrl, couponRule, couponStatus } = award
  const gameUrl = getGameUrl(award)
  const known = couponStatus && buttons[couponStatus]
  const button = known && { ...known, disabled: known.disabled || isBusy, onPress }

  if (!pictureUrl)
    return couponRule && <ClaimCoupon coupon={getCouponProps(award)} buttons={button ? [button] : []} />
  return (
    <View style={look.card}>
      <ImagePlus
        src={pictureUrl}
        alt={gameUrl ? '去抽奖' : '支付奖励'}
        mode="widthFix"
        style={look.picture}
        onClick={gameUrl ? () => appRouter.navigateTo({ url: gameUrl }) : undefined}
      />
      {button && !gameUrl && (
        <ThemeButton {...button} style={look.button}>
          {button.text}
        </ThemeButton>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    card: { overflow: 'hidden', borderRadius: 16, backgroundColor: '#fff' },
    picture: { width: 702 },
    button: {
      alignSelf: 'flex-end',
      minWidth: 128,
      minHeight: 52,
      margin: 20,
      paddingHorizontal: 16,
      fontSize: 24,
    },
  },
  { card: { borderWidth: 1, borderColor: '#000', backgroundColor: 'transparent' } },
)
