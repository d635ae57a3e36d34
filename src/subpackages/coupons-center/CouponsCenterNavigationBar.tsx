import { ScrollView, View } from 'react-native'

import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props<TabId> {
  navigationBarList: { id: TabId; value: string }[]
  currentlyNavigationBarId?: TabId
  onChangeNavigationBarId?: (id: TabId) => void
}

/** The tabs over a list of coupons. */
export function CouponsCenterNavigationBar<TabId extends string>({
  navigationBarList,
  currentlyNavigationBarId,
  onChangeNavigationBarId,
}: Props<TabId>) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000000' : primary
  return (
    <View style={look.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.content}>
        <TabStrip
          tabs={navigationBarList.map(({ id, value }) => ({ id, name: value }))}
          chosen={currentlyNavigationBarId}
          color={color}
          look={look}
          onChoose={(id) => id !== currentlyNavigationBarId && onChangeNavigationBarId?.(id)}
        />
      </ScrollView>
    </View>
  )
}

const useLook = createLook(
  {
    bar: { height: 88, backgroundColor: '#fff' },
    content: { flexGrow: 1 },
    strip: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-around' },
    tab: { paddingHorizontal: 24, alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 28, color: '#000000' },
    mark: { position: 'absolute', bottom: 0, width: 56, height: 4 },
  },
  {
    bar: { borderBottomWidth: 1, borderColor: '#000' },
    name: { color: '#999999' },
    mark: { bottom: 8, width: 8, height: 8, borderRadius: 4 },
  },
)
