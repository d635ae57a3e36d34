import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  label: string
  /** For a text of several lines: the label stands at its top. */
  isTall?: boolean
  children?: ReactNode
}

export function FormRow({ label, isTall, children }: Props) {
  const look = useLook()
  return (
    <View style={[look.row, isTall && look.tall]}>
      <Text style={[look.label, isTall && look.topLabel]}>{label}</Text>
      {children}
    </View>
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 100,
    marginHorizontal: 32,
    borderBottomWidth: 1,
    borderColor: '#ebebeb',
  },
  tall: { minHeight: 200, paddingVertical: 30 },
  label: { minWidth: 168, fontSize: 28, lineHeight: 40, color: '#000' },
  topLabel: { alignSelf: 'flex-start' },
})
