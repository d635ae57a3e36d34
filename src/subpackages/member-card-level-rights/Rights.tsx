import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { MemberCardLevel } from '@/services/member/memberCardLevel'

import { SectionTitle } from './SectionTitle'

interface Props {
  rights: NonNullable<MemberCardLevel['rights']>
  onClickRightsDetail: (context?: string | null) => void
}

/** The rights of one level, four to a row. */
export function Rights({ rights, onClickRightsDetail }: Props) {
  const look = useLook()
  return (
    <>
      <SectionTitle text="会员权益" picture="bg_member_card_benefits.png" />
      <View style={look.rights}>
        {drawRows(rights, ({ id, name, iconUrl, context }) => (
          <Pressable
            key={id}
            role="button"
            style={({ pressed }) => [look.right, pressed && look.pressed]}
            onPress={() => onClickRightsDetail(context)}
          >
            <Image source={iconUrl} contentFit="contain" style={look.icon} />
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </>
  )
}

const useLook = createLook({
  rights: { width: 744, alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  right: { width: 186, height: 186, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  icon: { width: 72, height: 72 },
  name: { maxWidth: 170, marginTop: 16, fontSize: 26, lineHeight: 36, color: '#333' },
})
