import { View } from 'react-native'

import { createLook } from '@/components/look'

export const Separator = () => <View style={useLook().line} />

const useLook = createLook(
  { line: { height: 1, marginHorizontal: 32, backgroundColor: '#e3e3e3' } },
  { line: { marginHorizontal: 0, backgroundColor: '#000' } },
)
