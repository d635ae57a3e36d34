import { Text, View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { LoadFailure } from '@/components/states/LoadFailure'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { PointAccount } from '@/services/points/points'

interface Props {
  isOpen: boolean
  title: string
  /** Stands over the figures. */
  contentTitle: string
  stores: Load<PointAccount[]>
  figure: 'balance' | 'expire'
  onClose: () => void
}

/** One figure of the member's points for each mall. */
export function StoresPointsDetails({ isOpen, title, contentTitle, stores, figure, onClose }: Props) {
  const look = useLook()
  return (
    <BottomSheet title={title} visible={isOpen} enableThemeBackground onLeave={onClose}>
      <View style={[look.row, look.header]}>
        <Text style={look.name}>门店名称</Text>
        <Text style={look.text}>{contentTitle}</Text>
      </View>
      <ScrollArea style={look.list}>
        {stores.failed && <LoadFailure error={stores.error} onRetry={stores.reload} />}
        {stores.data
          ?.filter(({ subsiteName }) => subsiteName)
          .map((store) => (
            <View key={store.subsiteId} style={look.row}>
              <Text style={look.name}>{store.subsiteName}</Text>
              <Text style={[look.text, look.value]}>{store[figure]}</Text>
            </View>
          ))}
      </ScrollArea>
    </BottomSheet>
  )
}

const useLook = createLook({
  row: { minHeight: 100, marginHorizontal: 32, flexDirection: 'row', alignItems: 'center', gap: 32 },
  header: { borderBottomWidth: 1, borderColor: '#000' },
  list: { flexGrow: 0, maxHeight: 700, marginBottom: 32 },
  name: { flex: 1, fontSize: 28, color: '#000' },
  text: { fontSize: 28, color: '#000' },
  value: { fontWeight: 500 },
})
