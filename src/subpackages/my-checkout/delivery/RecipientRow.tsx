import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isClassicTheme } from '@/store/theme'

import { Arrow } from '../Arrow'
import { Control } from '../Control'
import { useRowLook } from '../rowLook'
import { Section } from '../Section'

interface Props {
  icon: string
  title?: string
  text?: string
  /** Stands where there is no title yet. */
  placeholder: string
  onPress: () => void
}

/** Who takes the goods, over the striped edge of an envelope. */
export function RecipientRow({ icon, title, text, placeholder, onPress }: Props) {
  const rows = useRowLook()
  const look = useLook()
  const hasStripes = useStore(isClassicTheme)
  return (
    <>
      <Section isJoined>
        <Control style={[rows.row, look.row]} onPress={onPress}>
          <Image source={getImageUrlByGlobal(icon)} style={rows.icon} />
          <View style={look.content}>
            <Text numberOfLines={2} style={title ? look.title : look.placeholder}>
              {title || placeholder}
            </Text>
            {!!text && <Text style={rows.hint}>{text}</Text>}
          </View>
          <Arrow isSmall />
        </Control>
      </Section>
      <Image
        source={hasStripes ? getImageUrlByGlobal('address-bottom-bar.png') : undefined}
        contentFit="fill"
        style={look.strip}
      />
    </>
  )
}

const useLook = createLook({
  row: { minHeight: 128, paddingVertical: 24, gap: 12 },
  content: { flex: 1, gap: 8 },
  title: { fontSize: 30, fontWeight: 'bold', color: '#000' },
  placeholder: { fontSize: 28, color: '#666666' },
  strip: { width: '100%', height: 6 },
})
