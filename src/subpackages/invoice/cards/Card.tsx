import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OrderButton } from '@/features/orders/OrderButton'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** With it the whole card can be tapped. */
  onPress?: () => void
  children: ReactNode
}

/** One row of an invoice list. */
export function Card({ onPress, children }: Props) {
  const look = useLook()
  if (!onPress) return <View style={look.card}>{children}</View>
  // As one element, it would hide its buttons from a screen reader.
  return (
    <Pressable role="link" accessible={false} style={look.card} onPress={onPress}>
      {children}
    </Pressable>
  )
}

interface HeadProps {
  subsiteName?: string | null
  status?: string
  /** The status calls for something to be done. */
  highlighted?: boolean
}

export function CardHead({ subsiteName, status, highlighted }: HeadProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={look.head}>
      <ImagePlus src={getImageUrlByGlobal('store.png')} style={look.store} />
      <Text numberOfLines={1} style={look.name}>
        {subsiteName}
      </Text>
      <Text style={[look.status, highlighted && { color }]}>{status}</Text>
    </View>
  )
}

export function CardButtons({ buttons }: { buttons: { label: string; onPress: () => void }[] }) {
  const look = useLook()
  if (buttons.length === 0) return null
  return (
    <View style={look.buttons}>
      {buttons.map(({ label, onPress }) => (
        <OrderButton key={label} type="default" onPress={onPress}>
          {label}
        </OrderButton>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    card: {
      gap: 20,
      marginTop: 24,
      marginHorizontal: 24,
      padding: 28,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 4 },
    store: { width: 32, height: 32 },
    name: { flex: 1, fontSize: 28, fontWeight: 600, color: '#000' },
    status: { fontSize: 26, color: '#000000' },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 16, marginTop: 4 },
  },
  { card: { borderWidth: 2, borderColor: '#000' } },
)
