import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  subsiteName?: string | null
  status?: string
  quantity?: number | null
  total: ReactNode
  /** Stand at the end of the header, and under the total. */
  control?: ReactNode
  buttons?: ReactNode
  onPress: () => void
  children: ReactNode
}

/** The frame of an order and of a refund in a list. */
export function OrderCard({
  subsiteName,
  status,
  quantity,
  total,
  control,
  buttons,
  onPress,
  children,
}: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable accessible={false} role="link" style={look.card} onPress={onPress}>
      <View style={look.line}>
        <ImagePlus src={getImageUrlByGlobal('mall.png')} style={look.icon} />
        <Text numberOfLines={1} style={look.mall}>
          {subsiteName}
        </Text>
        <Text style={[look.text, { color }]}>{status}</Text>
        {control}
      </View>
      {children}
      <View style={[look.line, look.total]}>
        <Text style={look.text}>共{quantity}份，合计：</Text>
        {total}
      </View>
      {buttons}
    </Pressable>
  )
}

const useLook = createLook(
  {
    card: {
      rowGap: 20,
      marginTop: 20,
      marginHorizontal: 24,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    line: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
    icon: { width: 32, height: 32 },
    mall: { flex: 1, fontSize: 28, fontWeight: 500, color: '#000' },
    text: { fontSize: 26, color: '#666' },
    total: { alignItems: 'baseline', justifyContent: 'flex-end', columnGap: 0 },
  },
  { card: { borderWidth: 1, borderColor: '#000', backgroundColor: 'transparent' } },
)
