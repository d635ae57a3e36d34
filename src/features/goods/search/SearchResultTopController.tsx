import { type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { SortTypeEnum } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { ProductSearchQuery } from '@/services/goods/search'
import { getImageUrlByGlobal } from '@/store/theme'

import { ControllerEnum, type ControllerFields } from './controller'
import { SearchResultFiltersPopup } from './filters/SearchResultFiltersPopup'

interface Props {
  controllerId: ControllerEnum
  /** Offers the counters of a brand. */
  showMerchant?: boolean
  filterClickable?: boolean
  queryParams: ProductSearchQuery
  /** Changes with each search, also one for the same word: the filters then start anew. */
  searchCount?: number
  showDistributionSwitch?: boolean
  onChange: (id: ControllerEnum, fields: ControllerFields, label: string) => void
}

/** Sorts and filters what a search has found. The active tab is its page's. */
export function SearchResultTopController({
  controllerId,
  showMerchant = false,
  filterClickable = true,
  queryParams,
  searchCount,
  showDistributionSwitch,
  onChange,
}: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [isNextDescending, setNextDescending] = useState(true)
  const [isFiltersOpen, setFiltersOpen] = useState(false)
  const isByPrice = controllerId === ControllerEnum.Price

  const plainTab = (id: ControllerEnum, label: string, sortType: SortTypeEnum) => (
    <Tab
      label={label}
      isActive={id === controllerId}
      onPress={() => id !== controllerId && onChange(id, { sortType }, label)}
    />
  )

  function sortByPrice() {
    const sortType = isNextDescending ? SortTypeEnum.PriceDes : SortTypeEnum.PriceAsc
    setNextDescending(!isNextDescending)
    onChange(ControllerEnum.Price, { sortType }, '价格')
  }

  function openFilters() {
    setFiltersOpen(true)
    onChange(ControllerEnum.Filtrate, { sortType: SortTypeEnum.Default }, '筛选')
  }

  const chevron = (isLit: boolean) => [look.chevron, isLit && { borderColor: primary }]
  return (
    <View style={look.bar}>
      {showMerchant && plainTab(ControllerEnum.Shoppe, '专柜', SortTypeEnum.Default)}
      {plainTab(ControllerEnum.Sale, '销量', SortTypeEnum.SalesCount)}
      <Tab label="价格" isActive={isByPrice} onPress={sortByPrice}>
        <View>
          <View style={[chevron(isByPrice && isNextDescending), look.up]} />
          <View style={[chevron(isByPrice && !isNextDescending), look.down]} />
        </View>
      </Tab>
      <Tab label="筛选" disabled={!filterClickable} onPress={openFilters}>
        <ImagePlus src={getImageUrlByGlobal('iconSortFilter.png')} mode="widthFix" style={look.icon} />
      </Tab>
      <SearchResultFiltersPopup
        key={[searchCount, queryParams.keyword].join(' ')}
        isOpened={isFiltersOpen}
        queryParams={queryParams}
        showDistributionSwitch={showDistributionSwitch}
        onClose={() => setFiltersOpen(false)}
        onChange={(choice) => {
          onChange(controllerId, choice, '筛选')
          setFiltersOpen(false)
        }}
      />
    </View>
  )
}

interface TabProps {
  label: string
  isActive?: boolean
  disabled?: boolean
  onPress: () => void
  children?: ReactNode
}

function Tab({ label, isActive = false, disabled = false, onPress, children }: TabProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  const active = [look.active, { color: primary }]
  return (
    <Pressable role="tab" aria-selected={isActive} disabled={disabled} style={look.tab} onPress={onPress}>
      <Text style={[look.label, isActive && active, disabled && look.disabled]}>{label}</Text>
      {children}
    </Pressable>
  )
}

const useLook = createLook({
  bar: { minHeight: 88, flexDirection: 'row', backgroundColor: '#fff' },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  label: { fontSize: 28, color: '#000000' },
  active: { fontWeight: 'bold' },
  disabled: { color: '#CBCBCB' },
  chevron: { width: 12, height: 12, borderTopWidth: 3, borderLeftWidth: 3, borderColor: '#999' },
  up: { transform: 'rotate(45deg)' },
  down: { transform: 'rotate(-135deg)' },
  icon: { width: 32 },
})
