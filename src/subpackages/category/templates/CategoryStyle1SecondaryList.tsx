import { Pressable, Text, View } from 'react-native'

import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { drawRows } from '@/components/lists/drawRows'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Category } from '@/services/goods/catalog'
import { getImageUrlByGlobal } from '@/store/theme'

import { getWholeScope } from '../categoryTree'
import { CategoryBanner } from '../goods/CategoryBanner'
import { CategoryGoods } from '../goods/CategoryGoods'
import { useCategoryGoods } from '../goods/useCategoryGoods'

interface SectionProps {
  category: Category
  onSearch: (category: Category) => void
}

export function CategoryStyle1SecondaryList({
  category,
  onSearch,
  beforeGoToDetail,
}: SectionProps & { beforeGoToDetail: () => void }) {
  const look = useLook()
  const list = useCategoryGoods(getWholeScope(category), '系统开小差了')
  useLoadingIndicator(list.status === LoadingStatusEnum.Loading)
  const header = (
    <>
      <CategoryBanner src={category.bannerPictureUrl} />
      {drawRows(category.subNavigations, (second) => (
        <Section key={second.id} category={second} onSearch={onSearch} />
      ))}
      {list.rows.length > 0 && (
        <View style={look.titleBar}>
          <Text role="heading" style={look.title}>
            全部商品
          </Text>
        </View>
      )}
    </>
  )
  return <CategoryGoods list={list} header={header} placeholder={null} beforeGoToDetail={beforeGoToDetail} />
}

function Section({ category, onSearch }: SectionProps) {
  const look = useLook()
  return (
    <>
      <Pressable role="link" style={look.titleBar} onPress={() => onSearch(category)}>
        <Text numberOfLines={1} style={look.title}>
          {category.name}
        </Text>
        <ImagePlus src={getImageUrlByGlobal('arrowRight.png')} style={look.arrow} />
      </Pressable>
      <View style={look.grid}>
        {drawRows(category.subNavigations, (third) => (
          <Pressable key={third.id} role="link" style={look.entry} onPress={() => onSearch(third)}>
            <Cover src={third.pic} mode="aspectFit" style={look.picture} />
            <Text numberOfLines={2} style={look.name}>
              {third.name}
            </Text>
          </Pressable>
        ))}
      </View>
    </>
  )
}

const useLook = createLook({
  titleBar: {
    minHeight: 64,
    marginTop: 24,
    marginLeft: 24,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: 32,
    borderBottomLeftRadius: 32,
    backgroundColor: '#f6f6f6',
  },
  title: { flex: 1, fontSize: 26, fontWeight: 500, color: '#262626' },
  arrow: { width: 24, height: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 24 },
  entry: { width: '33.33%', alignItems: 'center', gap: 12, paddingTop: 24, paddingHorizontal: 8 },
  picture: { width: 136, height: 136, borderRadius: 16 },
  name: { fontSize: 24, textAlign: 'center', color: '#666' },
})
