import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** The cart is that of one mall, which can be changed here. */
  showSubsiteSelector: boolean
  edit: boolean
  /** Without it there is nothing to edit. */
  onEdit?: () => void
}

export function MyCartEditBar({ showSubsiteSelector, edit, onEdit }: Props) {
  const look = useLook()
  const subsite = useStore((state) => state.subsite.entity)

  function onSubsiteChange() {
    if (subsite?.id)
      appRouter.navigateTo({ url: pageUrl('/subpackages/store-selection/index', { subSiteId: subsite.id }) })
  }
  return (
    <View style={look.bar}>
      {showSubsiteSelector ? (
        <Pressable role="button" style={look.subsite} onPress={onSubsiteChange}>
          <Text numberOfLines={1} style={look.title}>
            {subsite?.subsiteName}
          </Text>
          <Image source={getImageUrlByGlobal('dropdown.svg')} style={look.dropdown} />
        </Pressable>
      ) : (
        <Text style={look.title}>购物车商品</Text>
      )}
      {onEdit && (
        <Text role="button" style={look.toggle} onPress={onEdit}>
          {edit ? '完成' : '编辑'}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingLeft: 32,
      borderBottomWidth: 1,
      borderColor: '#ebebeb',
      backgroundColor: '#fff',
    },
    subsite: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8 },
    title: { flexShrink: 1, paddingVertical: 24, fontSize: 30, fontWeight: 600, color: '#000' },
    dropdown: { width: 28, height: 28 },
    toggle: { paddingHorizontal: 32, paddingVertical: 24, fontSize: 28, color: '#222' },
  },
  { bar: { borderBottomWidth: 0, backgroundColor: 'transparent' } },
)
