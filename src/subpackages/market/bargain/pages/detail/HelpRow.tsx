import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { Price } from '@/components/texts/Price'
import type { BargainHelp } from '@/services/promotions/bargain'

export function HelpRow({ help }: { help: BargainHelp }) {
  const look = useLook()
  const { accent } = useThemeTones()
  return (
    <View style={look.row}>
      <Avatar src={help.avatarUrl} size="small" />
      <Text numberOfLines={1} style={look.name}>
        {help.nickName || '匿名用户'}
      </Text>
      {help.amount != null && (
        <Text style={look.cut}>
          砍掉 <Price amount={help.amount} style={{ color: accent }} />
        </Text>
      )}
    </View>
  )
}

const useLook = createLook(
  {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 20,
      paddingVertical: 20,
      paddingHorizontal: 32,
      backgroundColor: '#fff',
    },
    name: { flex: 1, fontSize: 28, color: '#333' },
    cut: { fontSize: 26, color: '#666' },
  },
  { row: { backgroundColor: 'transparent' } },
)
