import { ScrollView, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { OrangeButton } from '@/features/campaigns/OrangeButton'
import type { CardCollection } from '@/services/campaigns/cardCollection'
import type { Id } from '@/services/client'

import { prizeRow } from './prizeRow'

interface Props {
  isOpened: boolean
  detail: CardCollection
  onReceiveReward: (rewardId: Id) => unknown
  onClosePopupOpened: () => void
}

/** The prizes, of which a combined set buys one. */
export function CardCollectionGiftPopup({
  isOpened,
  detail,
  onReceiveReward,
  onClosePopupOpened: close,
}: Props) {
  const look = useLook()
  return (
    <BottomSheet title="活动奖品" visible={isOpened} onLeave={close}>
      <ScrollView style={look.list} contentContainerStyle={look.rows}>
        {drawRows(detail.collectionRewards, (reward) => {
          const { name, picture, stockText, offer } = prizeRow(reward, detail)
          return (
            <View key={reward.id} style={look.row}>
              <View style={look.picture}>
                <BackgroundImage src={picture} resizeMode="contain" />
              </View>
              <View style={look.texts}>
                <Text numberOfLines={2} style={look.name}>
                  {name}
                </Text>
                <View style={look.foot}>
                  <Text style={look.stock}>{stockText}</Text>
                  {offer === '兑换' && (
                    <OrangeButton small label={offer} onPress={() => onReceiveReward(reward.id)} />
                  )}
                  {offer === '去集卡' && <OrangeButton small label={offer} onPress={close} />}
                  {(offer === '已领取' || offer === '已抢光') && <Text style={look.grey}>{offer}</Text>}
                </View>
              </View>
            </View>
          )
        })}
      </ScrollView>
    </BottomSheet>
  )
}

const useLook = createLook({
  list: { minHeight: 320, maxHeight: 760 },
  rows: { paddingHorizontal: 32, paddingBottom: 40, rowGap: 32 },
  row: { flexDirection: 'row', columnGap: 24 },
  picture: { width: 144, height: 144, borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff6e6' },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 30, lineHeight: 42, fontWeight: 500, color: '#333' },
  foot: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stock: { fontSize: 24, color: '#999' },
  grey: {
    width: 144,
    borderRadius: 28,
    overflow: 'hidden',
    fontSize: 26,
    lineHeight: 56,
    textAlign: 'center',
    color: '#999999',
    backgroundColor: '#f6f6f6',
  },
})
