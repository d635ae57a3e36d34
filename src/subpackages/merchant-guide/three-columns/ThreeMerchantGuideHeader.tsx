import { Pressable, Text, View } from 'react-native'

import type { MerchantGuideTabType } from '@/common/enums/merchant'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { openShopSearch } from '../guideLoads'

export interface FilterTab {
  type: MerchantGuideTabType
  name: string
  isStressed: boolean
  /** Missing where the tab has no panel. */
  isOpen?: boolean
}

interface Props {
  tabs: FilterTab[]
  onTap: (type: MerchantGuideTabType) => void
}

export function ThreeMerchantGuideHeader({ tabs, onTap }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <>
      <Pressable role="button" style={look.search} onPress={() => openShopSearch({ isThreeGuide: 1 })}>
        <ImagePlus src={getImageUrlByGlobal('icon_search.png')} style={look.icon} />
        <Text style={look.hint}>请输入店铺名称</Text>
      </Pressable>
      <View style={look.tabs}>
        {tabs.map(({ type, name, isStressed, isOpen }) => (
          <Pressable
            key={type}
            role="button"
            aria-expanded={isOpen}
            style={look.tab}
            onPress={() => onTap(type)}
          >
            <Text style={[look.name, isStressed && { color: primary, fontWeight: 700 }]}>{name}</Text>
            {isOpen !== undefined && (
              <ImagePlus
                src={getImageUrlByGlobal(isOpen ? 'arrow-top.jpg' : 'arrow-bottom.jpg')}
                style={look.icon}
              />
            )}
          </Pressable>
        ))}
      </View>
    </>
  )
}

const useLook = createLook({
  search: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 32,
    paddingHorizontal: 24,
    borderRadius: 36,
    backgroundColor: '#f6f6f6',
  },
  icon: { width: 32, height: 32 },
  hint: { fontSize: 26, color: '#999' },
  tabs: { height: 92, flexDirection: 'row' },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  name: { fontSize: 28, color: '#333' },
})
