import { use } from 'react'
import { Pressable, Text, View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { type HotWord, openSearch } from '@/design/goods/search/openSearch'
import { SearchBox } from '@/design/goods/search/SearchBox'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { openStoreSelection } from '@/design/shared/openStoreSelection'
import { useEntriesInTime } from '@/design/shared/useEntriesInTime'
import { NavigationBarPositionContext } from '@/page-shell/themedPage'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

interface PictureButton {
  picture: string
  name?: string
  operator?: DesignedLink
}

export interface HeaderProps {
  search?: { tends?: HotWord[] }
  buttons?: PictureButton[]
}

interface Props extends HeaderProps {
  /** There are no pictures for it to lie on. */
  isAlone: boolean
  onSensorsClick: (name: string, kind: string) => void
}

const buttonNames: Partial<Record<string, string>> = {
  'service.threeCustomerService': '咨询客服',
  'service.messageCenter': '消息中心',
}

const targetOf = ({ operator }: PictureButton) => operator?.params?.target ?? ''

/** The current mall and the search, over the upper end of the pictures. */
export function CubeHeader({ search, buttons, isAlone, onSensorsClick }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const navigationBarPosition = use(NavigationBarPositionContext)
  const name = useStore((state) => state.subsite.entity?.subsiteName)
  const hotWords = useEntriesInTime(search?.tends ?? [], true)

  function openSearchPage(index: number) {
    openSearch({ hotWords, index })
    onSensorsClick('', '搜索')
  }

  function press(button: PictureButton) {
    void followLink(button.operator)
    onSensorsClick(buttonNames[targetOf(button)] ?? targetOf(button), '按钮配置')
  }

  const top = navigationBarPosition === 'absolute' ? getNavBarHeight() : 0
  return (
    <View
      style={[
        look.header,
        isAlone ? [look.alone, { paddingTop: top, backgroundColor: primary }] : [look.onPictures, { top }],
      ]}
    >
      <Pressable
        role="button"
        aria-label={`切换门店，当前为${name ?? ''}`}
        style={look.store}
        onPress={openStoreSelection}
      >
        <Text numberOfLines={1} style={look.storeName}>
          {name}
        </Text>
        <Image source={getImageUrlByGlobal('icon_right_white.png')} style={look.arrow} />
      </Pressable>
      <View style={look.search}>
        <SearchBox
          hotWords={hotWords}
          placeholder="搜索商品/专柜"
          color="#999"
          style={look.field}
          textStyle={look.words}
          pressedOpacity={0.8}
          onPress={openSearchPage}
        />
        {drawRows(buttons, (button, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={button.name || buttonNames[targetOf(button)] || '查看详情'}
            style={({ pressed }) => [look.button, pressed && look.pressed]}
            onPress={() => press(button)}
          >
            <Image source={button.picture} style={look.picture} />
          </Pressable>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  header: { alignItems: 'flex-start', pointerEvents: 'box-none' },
  onPictures: { position: 'absolute', left: 0, right: 0 },
  alone: { paddingBottom: 24 },
  store: {
    maxWidth: 678,
    marginTop: 22,
    marginBottom: 22,
    marginLeft: 36,
    paddingTop: 4,
    paddingBottom: 4,
    paddingLeft: 16,
    paddingRight: 16,
    borderRadius: 100,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  storeName: { flexShrink: 1, fontSize: 24, color: '#fff' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
  search: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 2,
    paddingLeft: 20,
    paddingRight: 20,
  },
  field: {
    flex: 1,
    height: 56,
    marginLeft: 8,
    marginRight: 8,
    borderWidth: 0,
    borderRadius: 100,
    backgroundColor: '#fff',
  },
  words: { fontSize: 28 },
  button: { marginHorizontal: 8 },
  picture: { width: 64, height: 64 },
  pressed: { opacity: 0.6 },
})
