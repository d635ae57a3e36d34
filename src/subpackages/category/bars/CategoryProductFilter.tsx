import { Pressable, Text, View } from 'react-native'

import { SortTypeEnum } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { SortParams } from '../goods/useCategoryGoods'

const { SalesCount, PriceAsc, PriceDes } = SortTypeEnum

const arrows = [
  { order: PriceAsc, picture: 'theme/arrow_up.png', label: '价格，从低到高' },
  { order: PriceDes, picture: 'theme/arrow_down.png', label: '价格，从高到低' },
]

interface Props {
  params: SortParams
  onParamsChange: (params: SortParams) => void
}

export function CategoryProductFilter({ params: { sortType }, onParamsChange }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const isBySales = !sortType || sortType === SalesCount
  const byPrice = arrows.find(({ order }) => order === sortType)
  return (
    <View role="tablist" style={look.filter}>
      <Pressable
        role="tab"
        aria-selected={isBySales}
        style={look.item}
        onPress={() => onParamsChange({ sortType: SalesCount })}
      >
        <Text style={[look.text, isBySales && { color: primary }]}>销量</Text>
      </Pressable>
      <Pressable
        role="tab"
        aria-selected={!!byPrice}
        aria-label={byPrice?.label}
        style={look.item}
        onPress={() => onParamsChange({ sortType: sortType === PriceAsc ? PriceDes : PriceAsc })}
      >
        <Text style={[look.text, byPrice && { color: primary }]}>价格</Text>
        <View>
          {arrows.map(({ order, picture }) => (
            <ImagePlus
              key={order}
              src={getImageUrlByGlobal(picture)}
              tintColor={order === sortType ? primary : '#999'}
              style={look.arrow}
            />
          ))}
        </View>
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  filter: {
    height: 64,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    backgroundColor: '#fff',
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  text: { fontSize: 22, color: '#666' },
  arrow: { width: 32, height: 16 },
})
