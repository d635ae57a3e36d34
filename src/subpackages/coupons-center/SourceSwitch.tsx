import { Pressable, Text, View } from 'react-native'

import { CouponRuleSource } from '@/common/enums/coupon'
import { hexToRgba } from '@/common/pure/colors'
import { createLook } from '@/components/look'
import { useCardColor } from '@/features/coupons/card/cardStyles'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

interface Props {
  sources: CouponRuleSource[]
  current?: CouponRuleSource
  onChange: (source: CouponRuleSource) => void
}

const names = { [CouponRuleSource.Online]: '线上券', [CouponRuleSource.Offline]: '线下券' }

export function SourceSwitch({ sources, current, onChange }: Props) {
  const look = useLook()
  const primary = useCardColor()
  const borderColor = useStore(isSimplicityTheme) ? '#000' : hexToRgba(primary, 0.2)
  return (
    <View style={look.bar}>
      <View role="tablist" style={[look.pill, { borderColor }]}>
        {sources.map((source) => (
          <Pressable
            key={source}
            role="tab"
            aria-selected={source === current}
            style={[look.half, source === current && [look.current, { backgroundColor: primary }]]}
            onPress={() => onChange(source)}
          >
            <Text style={[look.name, { color: source === current ? '#fff' : primary }]}>{names[source]}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  bar: { paddingHorizontal: 32, paddingTop: 16, paddingBottom: 8, backgroundColor: '#fff' },
  pill: { flexDirection: 'row', borderWidth: 2, borderRadius: 100, overflow: 'hidden' },
  half: { flex: 1, minHeight: 68, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  current: { borderRadius: 100 },
  name: { fontSize: 28, fontWeight: 500 },
})
