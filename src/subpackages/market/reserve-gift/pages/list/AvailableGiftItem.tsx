import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { toGiftDetail } from '@/features/reservations/reservationPages'
import type { Id } from '@/services/client'
import type { GiftProductInfo, GiftProductRuleInfo } from '@/services/reservations/giftReservation'
import { getImageUrlByGlobal } from '@/store/theme'

import { describePeriod } from '../../giftRules'
import { GiftSummary } from '../../GiftSummary'
import { useCardLook } from './cardLook'
import { RulesPopup } from './RulesPopup'

interface Props {
  reserveGiftItem: GiftProductRuleInfo
  onReserveGift: (ruleId: Id) => void
}

/** A rule with its gifts. */
export function AvailableGiftItem({ reserveGiftItem: rule, onReserveGift }: Props) {
  const card = useCardLook()
  const look = useLook()
  const [isOpened, setOpened] = useState(false)
  const gifts = rule.giftProductInfoList ?? []
  return (
    <View role="listitem" style={card.card}>
      <View style={card.head}>
        <View style={card.titles}>
          <Text role="heading" numberOfLines={1} style={card.title}>
            {rule.ruleName}
          </Text>
          <Text
            numberOfLines={1}
            style={card.note}
          >{`开放预约时间：${describePeriod(rule.beginDate, rule.endDate)}`}</Text>
        </View>
        <Pressable role="button" hitSlop={16} style={card.link} onPress={() => setOpened(true)}>
          <Text style={card.note}>查看领取规则</Text>
          <ImagePlus src={getImageUrlByGlobal('arrow-right%402x.png')} style={look.arrow} />
        </Pressable>
      </View>
      {drawRows(gifts, (gift, index) => (
        <GiftItem
          key={gift.code}
          giftItem={gift}
          showLine={index < gifts.length - 1}
          onNavToDetail={() => toGiftDetail(rule.ruleId, gift.code)}
        />
      ))}
      <ThemeButton style={look.button} onPress={() => onReserveGift(rule.ruleId)}>
        {rule.status === 'BOOKED' ? '查看预约' : '立即预约'}
      </ThemeButton>
      <RulesPopup
        title="领取规则"
        isOpened={isOpened}
        description={rule.receiveExplain}
        onClose={() => setOpened(false)}
      />
    </View>
  )
}

interface GiftProps {
  giftItem: GiftProductInfo
  showLine: boolean
  onNavToDetail: () => void
}

function GiftItem({ giftItem: gift, showLine, onNavToDetail }: GiftProps) {
  const card = useCardLook()
  const facts = [
    `领取时间：${describePeriod(gift.receiveBeginDate, gift.receiveEndDate)}`,
    !!gift.receivePlace && `领取地点：${gift.receivePlace}`,
    gift.stock != null && `剩余库存：${gift.stock}`,
  ]
  return (
    <Pressable role="link" style={[card.gift, showLine && card.line]} onPress={onNavToDetail}>
      <GiftSummary
        name={gift.name}
        facts={facts}
        imageUrl={gift.imageUrl}
        label={gift.stock === 0 ? '售罄' : undefined}
      />
    </Pressable>
  )
}

const useLook = createLook({
  arrow: { width: 24, height: 24 },
  button: { minHeight: 76, margin: 28, marginTop: 16 },
})
