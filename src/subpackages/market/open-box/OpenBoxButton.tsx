import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'

import type { OpenBoxPageConfig } from './useOpenBoxActivity'

interface Props {
  pageConfig: OpenBoxPageConfig
  buttonText?: string
  onClick: () => unknown
}

/** A plain pill, or the operator's picture. It stands in an `OpenBoxButtonRow`. */
export function OpenBoxButton({ pageConfig, buttonText = '查看券包', onClick }: Props) {
  const look = useLook()
  const picture = pageConfig.buttonBackgroundPicture?.url
  const isPlain = pageConfig.buttonBackgroundStyle === 'NONE' || !picture
  const fill = { backgroundColor: pageConfig.buttonBackgroundColor || '#fff' }
  return (
    <Pressable
      role="button"
      style={[look.button, isPlain && [look.pill, fill]]}
      onPress={() => void onClick()}
    >
      {!isPlain && <BackgroundImage src={picture} resizeMode="stretch" />}
      <Text style={[look.label, { color: pageConfig.buttonColor || '#000' }]}>{buttonText}</Text>
    </Pressable>
  )
}

export function OpenBoxButtonRow({ children }: { children: ReactNode }) {
  const look = useLook()
  return <View style={look.row}>{children}</View>
}

const useLook = createLook({
  row: { gap: 32, flexDirection: 'row', justifyContent: 'center' },
  button: { width: 300, height: 160, alignItems: 'center', justifyContent: 'center' },
  pill: { height: 100, borderRadius: 50 },
  label: { fontSize: 34, fontWeight: 700 },
})
