import { Pressable, Text, View } from 'react-native'

import { RewardTypeEnum } from '@/common/enums/product'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getTagByRewardType } from '@/services/checkout/cart'
import { setCartReward } from '@/session/checkout/cart'
import type { CartItemPlace, CartReward, CartShortReward } from '@/store/records/cart'
import { dispatch } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { getGuideContent, getGuideLabel, hasPresents } from './promotionTexts'
import { Tag } from './Tag'

function openPromotionGoods({ promotionId, promotionName, rewardType }: CartShortReward) {
  const url = pageUrl('/subpackages/search-result/index', {
    promotionRuleId: promotionId,
    tag: getTagByRewardType(rewardType),
    promotionRuleName: promotionName,
    rewardType,
  })
  appRouter.navigateTo(configuredPage(url))
}

interface Props {
  reward: CartReward
  /** The basket that takes part in it, or the item. */
  place: Pick<CartItemPlace, 'cartId' | 'basketId'> & Partial<Pick<CartItemPlace, 'itemId'>>
  isHighlighted?: boolean
}

/** A promotion that is reached. */
export function PromotionGuide({ reward, place, isHighlighted }: Props) {
  function openGiftSelection() {
    dispatch(setCartReward(reward))
    appRouter.navigateTo({ url: pageUrl('/subpackages/gift-selection/index', { ...place }) })
  }
  return (
    <GuideLine
      reward={reward}
      label={getGuideLabel(reward)}
      isHighlighted={isHighlighted}
      onPress={hasPresents(reward) ? openGiftSelection : () => openPromotionGoods(reward)}
    />
  )
}

/** A promotion that more goods would reach. */
export const ShortRewardGuide = ({ reward }: { reward: CartShortReward }) => (
  <GuideLine reward={reward} label="凑单" onPress={() => openPromotionGoods(reward)} />
)

interface LineProps {
  reward: CartShortReward
  label: string
  isHighlighted?: boolean
  onPress: () => void
}

function GuideLine({ reward, label, isHighlighted, onPress }: LineProps) {
  const look = useLook()
  const touchArea = useTouchArea()
  const tag = getTagByRewardType(reward.rewardType, reward.rewardMark ?? '')
  return (
    <View style={[look.line, isHighlighted && look.highlighted]}>
      {!!tag && <Tag>{tag}</Tag>}
      <Text numberOfLines={1} style={look.text}>
        {getGuideContent(reward)}
      </Text>
      {reward.rewardType !== RewardTypeEnum.MoneyNth && (
        <Pressable role="link" {...touchArea} style={look.link} onPress={onPress}>
          <Text style={look.label}>{label}</Text>
          <Image source={getImageUrlByGlobal('icon-right.png')} style={look.arrow} />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 92,
    paddingRight: 32,
    marginBottom: 20,
  },
  highlighted: { minHeight: 72, marginBottom: 0, backgroundColor: '#FFF9F8' },
  text: { flex: 1, fontSize: 24, fontWeight: 600, color: '#222' },
  link: { flexDirection: 'row', alignItems: 'center', padding: 16, margin: -16, marginLeft: 0 },
  label: { fontSize: 24, color: '#666' },
  arrow: { width: 24, height: 24 },
})
