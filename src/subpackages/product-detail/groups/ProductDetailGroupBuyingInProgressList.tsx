import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { useDeadline } from '@/components/hooks/useDeadline'
import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { PartFailure } from '@/components/states/PartFailure'
import { ProductDetailDivider } from '@/features/goods/ProductDetailDivider'
import { RowArrow } from '@/features/goods/RowArrow'
import { SectionTitle } from '@/features/goods/SectionTitle'
import type { Id } from '@/services/client'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import { getGroupBuyingNoProcess } from '@/services/promotions/groupBuying'

import {
  ProductDetailGroupBuyingInProgressListItem,
  ROW_HEIGHT,
} from './ProductDetailGroupBuyingInProgressListItem'
import { RollingRows } from './RollingRows'

interface Props {
  goodsId: string
  groupBuyingInfo: ProductGroupBuying
  onJoinGroup: (goodsId: Id, groupBuyingId: Id) => void
}

const HOUR = 60 * 60 * 1000

function useOpenGroups(
  goodsId: string,
  { id, groupBuyingRuleId, couponDefinitionId, togetherFlag }: ProductGroupBuying,
) {
  const rule = { saleRuleId: couponDefinitionId ? Number(goodsId) : id, groupBuyingRuleId }
  async function load() {
    const { data } = await getGroupBuyingNoProcess(rule)
    const loadedAt = Date.now()
    const groups = (data.result ?? []).map((group) => ({
      ...group,
      closesAt: group.endMsec ? loadedAt + group.endMsec : 0,
    }))
    const ends = groups.map(({ closesAt }) => closesAt).filter((end) => end > loadedAt)
    return {
      groups,
      totalNum: data.totalNum,
      loadedAt,
      firstEnd: ends.length ? Math.min(...ends) : undefined,
    }
  }
  const list = useLoad(!!togetherFlag && load, [rule])
  // Also a group whose row is out of sight must go when its time is over.
  useDeadline(list.data?.firstEnd, list.reload, HOUR)
  return list
}

/** The groups of others that still want members. */
export function ProductDetailGroupBuyingInProgressList({ goodsId, groupBuyingInfo, onJoinGroup }: Props) {
  const look = useLook()
  const { data: list, failed, reload } = useOpenGroups(goodsId, groupBuyingInfo)
  const [popupVisible, setPopupVisible] = useState(false)
  if (failed) return <PartFailure text="拼单加载失败" onRetry={reload} />
  if (!list?.groups.length) return null

  const hidePopup = () => setPopupVisible(false)
  const rows = drawRows(list.groups, (group) => (
    <ProductDetailGroupBuyingInProgressListItem
      key={group.groupBuyingId}
      group={group}
      onJoin={() => {
        hidePopup()
        onJoinGroup(group.goodsId ?? goodsId, group.groupBuyingId)
      }}
    />
  ))
  const isGroupGoods = groupBuyingInfo.goodsList?.some((offer) => String(offer.goodsId) === String(goodsId))

  return (
    <>
      <ProductDetailDivider />
      <View style={look.header}>
        <SectionTitle title={`${list.totalNum ?? rows.length}个团正在拼单，可直接参与`}>
          {rows.length > 2 && (
            <Pressable role="button" style={look.all} onPress={() => setPopupVisible(true)}>
              <Text style={look.hint}>查看全部</Text>
              <RowArrow picture="icon_arrow_right.png" />
            </Pressable>
          )}
        </SectionTitle>
      </View>
      {isGroupGoods && <RollingRows key={list.loadedAt} rows={rows} rowHeight={ROW_HEIGHT} />}

      <Modal visible={popupVisible} animation="fade" label="正在拼单" onLeave={hidePopup}>
        <PicturePopup closePicture="btn-close.png" onClose={hidePopup}>
          <View style={look.panel}>
            <Text role="heading" style={look.panelTitle}>
              正在拼单
            </Text>
            <ScrollView style={look.list}>
              {rows}
              {(list.totalNum ?? 0) > 10 && (
                <Text style={[look.hint, look.foot]}>仅显示距离拼成最近的10个拼单</Text>
              )}
            </ScrollView>
          </View>
        </PicturePopup>
      </Modal>
    </>
  )
}

const useLook = createLook({
  header: { paddingHorizontal: 32 },
  all: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20 },
  hint: { fontSize: 24, color: '#999' },
  panel: { width: 686, borderRadius: 24, overflow: 'hidden', backgroundColor: '#fff' },
  panelTitle: { paddingVertical: 28, fontSize: 32, fontWeight: 500, textAlign: 'center', color: '#000' },
  list: { height: 720 },
  foot: { paddingTop: 8, paddingBottom: 32, textAlign: 'center' },
})
