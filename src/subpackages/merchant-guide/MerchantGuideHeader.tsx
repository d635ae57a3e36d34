import { Pressable, Text, View } from 'react-native'

import { MerchantGuideTabType } from '@/common/enums/merchant'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export const floorTab = { type: MerchantGuideTabType.FloorType, name: '楼层' }
const bothTabs = [floorTab, { type: MerchantGuideTabType.CategoryType, name: '品牌' }]

interface Props {
  type: MerchantGuideTabType
  tabList?: typeof bothTabs
  /** Another tab than the present one was tapped. */
  onChange?: () => void
  onNavigateToSearch: () => void
}

export function MerchantGuideHeader({ type, tabList = bothTabs, onChange, onNavigateToSearch }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={look.header}>
      <View role="tablist" style={look.tabs}>
        {tabList.map((tab) => (
          <Pressable
            key={tab.type}
            role="tab"
            aria-selected={tab.type === type}
            hitSlop={8}
            onPress={() => tab.type !== type && onChange?.()}
          >
            <Text style={[look.name, tab.type === type && look.active]}>{tab.name}</Text>
            {tab.type === type && <View style={[look.underline, { backgroundColor: primary }]} />}
          </Pressable>
        ))}
      </View>
      <Pressable role="button" aria-label="搜索" hitSlop={12} onPress={() => onNavigateToSearch()}>
        <ImagePlus src={getImageUrlByGlobal('icon_search@2x.png')} style={look.search} />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  header: {
    zIndex: 1,
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 32,
    backgroundColor: '#fff',
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.03)',
  },
  tabs: { flexDirection: 'row', gap: 24 },
  name: { fontSize: 28, lineHeight: 52, color: '#666' },
  active: { fontSize: 36, fontWeight: 500, color: '#000' },
  underline: { width: 32, height: 4, marginTop: 8, marginLeft: '25%', borderRadius: 2 },
  search: { width: 48, height: 48 },
})
