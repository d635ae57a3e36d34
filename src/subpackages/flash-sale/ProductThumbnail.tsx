import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'

export function ProductThumbnail({ pic, isSoldout }: { pic?: string | null; isSoldout: boolean }) {
  const look = useLook()
  return (
    <View style={look.box}>
      <Cover src={pic} style={look.picture} />
      {isSoldout && (
        <View style={look.mark}>
          <Text style={look.soldOut}>售罄</Text>
          <View style={look.line} />
          <Text style={look.english}>sold out</Text>
        </View>
      )}
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  box: {
    ...centred,
    width: 200,
    height: 200,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#f6f6f6',
  },
  picture: { position: 'absolute', width: 200, height: 200 },
  mark: { ...centred, width: 112, height: 112, borderRadius: 56, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  soldOut: { fontSize: 26, color: '#fff' },
  line: { width: 48, height: 2, marginVertical: 2, backgroundColor: '#fff' },
  english: { fontSize: 18, color: '#fff' },
})
