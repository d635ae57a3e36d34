import { Text, View } from 'react-native'

import { createLook } from '../look'
import { ImagePlus } from '../pictures/ImagePlus'

interface Props {
  picture: string
  label: string
}

/** Stands in for a list that has nothing to show. */
export function Empty({ picture, label }: Props) {
  const look = useLook()
  return (
    <View style={look.empty}>
      <ImagePlus src={picture} style={look.picture} />
      {label !== '' && <Text style={look.label}>{label}</Text>}
    </View>
  )
}

const useLook = createLook({
  empty: { width: '100%', alignItems: 'center', paddingTop: 232 },
  picture: { width: 256, height: 256 },
  label: { marginTop: 32, fontSize: 28, fontWeight: 400, color: '#b9b9b9' },
})
