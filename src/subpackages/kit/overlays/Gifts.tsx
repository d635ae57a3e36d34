import { BillConditionUseTypeEnum } from '@/common/enums/campaign'
import { ConsumeCondition, CouponType, CouponValueType } from '@/common/enums/coupon'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { modal } from '@/components/overlays/Modal'
import { PopUpAds } from '@/features/mall/popupAds/PopUpAds'
import { NewcomerGiftPopup } from '@/features/member/gifts/NewcomerGiftPopup'
import type { RegisterReward } from '@/services/member/memberGift'
import { getImageUrlByGlobal } from '@/store/theme'

import { Sample, Section } from '../Section'

const coupon = {
  name: '餐饮满减券',
  couponType: CouponType.Cash,
  couponValue: 50,
  couponValueType: CouponValueType.Amount,
  startTime: '2025-03-01 00:00:00',
  endTime: '2025-06-30 23:59:59',
  quantity: 2,
  usedLowestLimitType: ConsumeCondition.Money,
  usedLowestLimitValue: 200,
}
const parking = {
  ...coupon,
  name: '周末停车券',
  couponType: CouponType.Parking,
  couponValue: 2,
  couponValueType: CouponValueType.Hours,
  usedLowestLimitType: ConsumeCondition.NoCondition,
}

const rewards: Record<string, RegisterReward> = {
  积分: { point: 100 },
  一张券: { coupons: [coupon] },
  券和积分: { coupons: [coupon], point: 50 },
  多项: { coupons: [coupon, parking, coupon], point: 50, experience: 20, experienceAlias: '成长值' },
  券包: { coupons: [{ ...coupon, couponType: CouponType.Package }, parking] },
}
const claim: RegisterReward = { billConditionUseType: BillConditionUseTypeEnum.UserClaim }

const advert = {
  id: 1,
  type: 'PICTURE',
  status: 'ENABLED',
  config: 'everyTime',
  pictures: ['user_claimbg.png', 'big_coupon_bg.png'].map((file) => ({ url: getImageUrlByGlobal(file) })),
}

/** What the shell lays over pages by itself. */
export function Gifts() {
  const look = useLook()
  const showReward = (reward: RegisterReward) =>
    modal({ content: (close) => <NewcomerGiftPopup registerReward={reward} onClose={close} /> })
  return (
    <Section title="新人礼与广告">
      <Sample title="注册后的奖励">
        {Object.entries(rewards).map(([name, reward]) => (
          <ThemeButton
            key={name}
            type="default"
            style={look.open}
            onPress={() =>
              showReward({ ...reward, billConditionUseType: BillConditionUseTypeEnum.Immediately })
            }
          >
            {name}
          </ThemeButton>
        ))}
        <ThemeButton type="default" style={look.open} onPress={() => showReward(claim)}>
          待领取
        </ThemeButton>
        <ThemeButton
          type="default"
          style={look.open}
          onPress={() =>
            modal({ content: (close) => <PopUpAds type="home" showAds={{ home: advert }} onClose={close} /> })
          }
        >
          弹窗广告
        </ThemeButton>
      </Sample>
    </Section>
  )
}

const useLook = createLook({ open: { height: 72, width: 190 } })
