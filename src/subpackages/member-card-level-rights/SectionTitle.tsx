import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

/** The picture lies behind the text. */
export function SectionTitle({ text, picture }: { text: string; picture: string }) {
  const look = useLook()
  return (
    <View style={look.title}>
      <BackgroundImage src={getImageUrlByGlobal(picture)} resizeMode="contain" />
      <Text role="heading" style={look.text}>
        {text}
      </Text>
    </View>
  )
}

const useLook = createLook({
  title: { height: 60, marginTop: 40, marginBottom: 24, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 32, fontWeight: 'bold', color: '#333' },
})
