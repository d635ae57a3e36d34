import { Pressable, Text, View } from 'react-native'

import { SubSiteStatus } from '@/common/enums/page'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import type { Subsite } from '@/store/slices/subsite'
import { getColorByTheme } from '@/store/theme'

interface Props {
  subsite: Subsite
  isChosen: boolean
  /** Kilometres, where the phone knows. */
  distance?: number
  onPress: () => void
}

export function SubsiteCard({ subsite, isChosen, distance, onPress }: Props) {
  const look = useLook()
  const isClosed = subsite.subsiteStatus === SubSiteStatus.Close
  const address = [subsite.city, subsite.district, subsite.address].filter(Boolean).join('')
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-disabled={isClosed}
      aria-label={subsite.subsiteName}
      style={[look.card, isClosed && look.closed]}
      onPress={onPress}
    >
      <View style={look.text}>
        <Text style={[look.name, isChosen && { color: getColorByTheme('primary') }]}>
          {subsite.subsiteName}
        </Text>
        <Text style={look.address}>{address}</Text>
        {distance !== undefined && <Text style={look.address}>{`距您 ${distance.toFixed(1)} 公里`}</Text>}
      </View>
      {isClosed ? <Text style={look.address}>暂未营业</Text> : <Radio checked={isChosen} />}
    </Pressable>
  )
}

const useLook = createLook({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 20,
    padding: 32,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  closed: { opacity: 0.5 },
  text: { flex: 1, marginRight: 24 },
  name: { fontSize: 32, fontWeight: 600, lineHeight: 44, color: '#222' },
  address: { marginTop: 8, fontSize: 26, lineHeight: 36, color: '#888' },
})
