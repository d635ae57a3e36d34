import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { MerchantFloorType, MerchantGuideTabType } from '@/common/enums/merchant'
import { SideColumn } from '@/features/mall/SideColumn'
import { redirectTo } from '@/platform/navigation/router'
import { MerchantGuideClickType } from '@/session/tracking/analyticsVocabulary'

import { openShopSearch, shopsBy, trackGuideClick, useFloors, useShops } from './guideLoads'
import { floorTab, MerchantGuideHeader } from './MerchantGuideHeader'
import { MerchantGuideItem, MerchantQuickPointItem } from './rows/shopRows'
import { MessagePane, ShopPane } from './ShopPane'

const type = MerchantGuideTabType.FloorType

/** The shops of one floor, at first of the first. */
function useFloorShops(businessMall?: true) {
  const floors = useFloors(businessMall)
  const [chosenId, choose] = useState<number>()
  const entries = floors.data ?? []
  const floor = entries.find(({ id }) => id === chosenId) ?? entries[0]
  const shops = useShops(!!floor && { ...shopsBy(MerchantFloorType.QueryByFloorId, floor.id), businessMall })
  return { column: { entries, activeId: floor?.id }, pane: { choices: floors, list: shops }, choose }
}

/** The classic layout. Its other tab is the brand page. */
export function ClassicGuide() {
  const { column, pane, choose } = useFloorShops()
  function chooseFloor(id: number) {
    choose(id)
    trackGuideClick(MerchantGuideClickType.SelectFloor)
  }
  return (
    <>
      <MerchantGuideHeader
        type={type}
        onChange={() => void redirectTo({ url: '/subpackages/merchant-guide/pages/brand/index' })}
        onNavigateToSearch={openShopSearch}
      />
      <View style={styles.panes}>
        <SideColumn form="floor" {...column} onChange={chooseFloor} />
        <ShopPane {...pane} renderRow={(shop) => <MerchantGuideItem shop={shop} showLine />} />
      </View>
    </>
  )
}

export function QuickPointGuide() {
  const { column, pane, choose } = useFloorShops(true)
  return (
    <>
      <MerchantGuideHeader
        type={type}
        tabList={[floorTab]}
        onNavigateToSearch={() => openShopSearch({ isQuickPointMerchants: 1 })}
      />
      <View style={styles.panes}>
        <SideColumn form="floor" {...column} onChange={choose} />
        <ShopPane
          {...pane}
          renderRow={(shop) => <MerchantQuickPointItem shop={shop} showLine />}
          empty={<MessagePane text="装修中敬请期待…" />}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ panes: { flex: 1, flexDirection: 'row' } })
