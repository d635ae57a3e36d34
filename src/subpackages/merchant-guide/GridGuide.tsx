import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { MerchantFloorType } from '@/common/enums/merchant'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { MerchantGuideClickType } from '@/session/tracking/analyticsVocabulary'
import { getImageUrlByGlobal } from '@/store/theme'

import { ChipPanel, type Option } from './ChipPanel'
import { ALL, openShopSearch, shopsBy, trackGuideClick, useFloors, useShops, useTags } from './guideLoads'
import { NewMerchantGuideItem } from './rows/shopCards'
import { ShopPane } from './ShopPane'

const floorTab = {
  name: '全部楼层',
  query: MerchantFloorType.QueryByFloorId,
  click: MerchantGuideClickType.SelectFloor,
}
const categoryTab = {
  name: '所有类别',
  query: MerchantFloorType.QueryByTarId,
  click: MerchantGuideClickType.SelectMerchantType,
}
type Tab = typeof floorTab

/** The simple layout: a grid of all shops, or of those of one floor or one category. */
export function GridGuide() {
  const look = useLook()
  const floors = useFloors()
  const tags = useTags()
  const [{ tab, id }, setChoice] = useState({ tab: floorTab, id: ALL })
  const [chosenName, setChosenName] = useState('')
  const [isOpen, setOpen] = useState(false)
  const shops = useShops(!!floors.data?.length && shopsBy(tab.query, id), tab.name)

  function choose(next: Tab, nextId: number) {
    setChoice({ tab: next, id: nextId })
    trackGuideClick(next.click)
  }

  function tapTab(next: Tab) {
    if (next !== tab) choose(next, ALL)
    if (next === categoryTab && tags.failed) void tags.reload()
    setOpen(!isOpen)
    setChosenName('')
  }

  function tapChip(chip: Option) {
    setOpen(false)
    setChosenName(chip.id === ALL ? '' : chip.name)
    choose(tab, chip.id)
  }

  return (
    <>
      <Pressable role="button" style={look.search} onPress={() => openShopSearch()}>
        <ImagePlus src={getImageUrlByGlobal('icon_search@2x.png')} style={look.icon} />
        <Text style={look.hint}>想要去哪呢</Text>
      </Pressable>
      <View style={look.tabs}>
        {[floorTab, categoryTab].map((each) =>
          isOpen && each !== tab ? (
            <View key={each.name} style={look.tab} />
          ) : (
            <Pressable
              key={each.name}
              role="button"
              aria-expanded={isOpen}
              style={look.tab}
              onPress={() => tapTab(each)}
            >
              <Text numberOfLines={1} style={[look.name, isOpen && tab === floorTab && look.open]}>
                {(each === tab && chosenName) || each.name}
              </Text>
              <ImagePlus src={getImageUrlByGlobal('arrow-bottom.jpg')} style={look.icon} />
            </Pressable>
          ),
        )}
      </View>
      <View style={look.body}>
        <ShopPane
          choices={floors}
          list={shops}
          columns={2}
          onRefresh={undefined}
          style={look.grid}
          renderRow={(shop) => <NewMerchantGuideItem shop={shop} />}
        />
        {isOpen && (
          <ChipPanel
            options={[{ id: ALL, name: '全部' }, ...((tab === floorTab ? floors : tags).data ?? [])]}
            chosenIds={[id]}
            onChoose={tapChip}
            onClose={() => setOpen(false)}
          />
        )}
      </View>
    </>
  )
}

const useLook = createLook({
  search: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 56,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#000',
  },
  icon: { width: 32, height: 32 },
  hint: { fontSize: 24, color: '#999' },
  tabs: { height: 100, flexDirection: 'row' },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 28, color: '#000' },
  open: { fontWeight: 500 },
  body: { flex: 1 },
  grid: { paddingHorizontal: 23 },
})
