import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

const examples = [
  { picture: 'distribution/normal.png', mark: 'distribution/right-icon.png', label: '标准' },
  { picture: 'distribution/err1.png', mark: 'distribution/error-icon.png', label: '边框缺失' },
  { picture: 'distribution/err2.png', mark: 'distribution/error-icon.png', label: '照片模糊' },
  { picture: 'distribution/err3.png', mark: 'distribution/error-icon.png', label: '闪光强烈' },
]

/** How an identity card should be photographed, and how not. */
export function PhotoExamples() {
  const look = useLook()
  return (
    <>
      <Text style={look.demand}>拍摄时确保身份证边框完整，字体清晰，亮度</Text>
      <View style={look.examples}>
        {examples.map(({ picture, mark, label }) => (
          <View key={label} style={look.example}>
            <ImagePlus src={getImageUrlByGlobal(picture)} style={look.picture} />
            <View style={look.verdict}>
              <ImagePlus src={getImageUrlByGlobal(mark)} style={look.mark} />
              <Text style={look.label}>{label}</Text>
            </View>
          </View>
        ))}
      </View>
    </>
  )
}

const useLook = createLook({
  demand: { marginTop: 12, fontSize: 26, color: '#999' },
  examples: { flexDirection: 'row', gap: 16, marginTop: 32 },
  example: { flex: 1, gap: 16 },
  picture: { height: 104, borderRadius: 8 },
  verdict: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  mark: { width: 26, height: 26 },
  label: { flexShrink: 1, fontSize: 24, color: '#666' },
})
