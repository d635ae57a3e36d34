import { Pressable, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openMerchant } from '@/features/merchants/openMerchant'
import type { MemberMerchant } from '@/services/content/contentUser'
import { getImageUrlByGlobal } from '@/store/theme'

import { addressLine } from './profileTexts'

/** The merchant for which a member works. */
export function MerchantRow({ merchant }: { merchant: MemberMerchant }) {
  const look = useLook()
  const open = useAction(() => openMerchant(merchant.id, merchant.subsiteId))
  return (
    <Pressable role="link" style={look.row} onPress={() => open.run()}>
      <ImagePlus src={merchant.logoPicUrl ?? ''} style={look.logo} />
      <View style={look.texts}>
        <Text numberOfLines={1} style={look.name}>
          {merchant.name}
        </Text>
        <Text numberOfLines={1} style={look.faint}>
          {addressLine(merchant.floor)}
        </Text>
      </View>
      <Text style={look.faint}>品牌馆</Text>
      <ImagePlus src={getImageUrlByGlobal('content/note-arrow-right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    row: {
      marginHorizontal: 32,
      marginBottom: 8,
      padding: 16,
      borderRadius: 16,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: '#f6f6f6',
    },
    logo: { width: 80, height: 80, borderRadius: 12, backgroundColor: '#ffffff' },
    texts: { flex: 1, marginHorizontal: 16, gap: 6 },
    name: { fontSize: 28, fontWeight: 500, color: '#000000' },
    faint: { fontSize: 24, color: '#888888' },
    arrow: { width: 28, height: 28 },
  },
  { row: { borderWidth: 1, borderColor: '#000000', backgroundColor: 'transparent' } },
)
