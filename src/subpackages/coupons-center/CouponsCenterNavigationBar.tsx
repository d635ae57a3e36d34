import { Pressable, ScrollView, Text, View } from 'react-native'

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
      <ScrollView
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={look.row}
      >
        {navigationBarList.map(({ id, value }) => {
          const isCurrent = id === currentlyNavigationBarId
          return (
            <Pressable
              key={id}
              role="tab"
              aria-selected={isCurrent}
              style={look.tab}
              onPress={() => !isCurrent && onChangeNavigationBarId?.(id)}
            >
              <Text style={[look.name, isCurrent && { color }]}>{value}</Text>
              {isCurrent && <View style={[look.marker, { backgroundColor: color }]} />}
            </Pressable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const useLook = createLook(
  {
    bar: { height: 88, backgroundColor: '#fff' },
    row: { flexGrow: 1, justifyContent: 'space-around' },
    tab: { paddingHorizontal: 24, alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 28, color: '#000000' },
    marker: { position: 'absolute', bottom: 0, width: 56, height: 4 },
  },
  {
    bar: { borderBottomWidth: 1, borderColor: '#000' },
    name: { color: '#999999' },
    marker: { bottom: 8, width: 8, height: 8, borderRadius: 4 },
  },
)
