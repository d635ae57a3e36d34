import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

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

import {
  ProductDetailGroupBuyingInProgressListItem,
  ROW_HEIGHT,
} from './ProductDetailGroupBuyingInProgressListItem'
import { RollingRows } from './RollingRows'
import type { OpenGroups } from './useOpenGroups'

interface Props {
  goodsId: string
  groupBuyingInfo: ProductGroupBuying
  openGroups: OpenGroups
  onJoinGroup: (goodsId: Id, groupBuyingId: Id) => void
}

/** The groups of others that still want members. */
export function ProductDetailGroupBuyingInProgressList({
  goodsId,
  groupBuyingInfo,
  openGroups: { data: list, failed, reload },
  onJoinGroup,
}: Props) {
  const look = useLook()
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
