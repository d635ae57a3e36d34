import { Pressable, Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { AgreementLink } from '@/features/member/AgreementLink'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  checked: boolean
  onChange: (checked: boolean) => void
}

/** The consent to both agreements, each of which can be read. */
export function ConsentRow({ checked, onChange }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={look.row}>
      <Pressable
        role="checkbox"
        aria-label="已阅读并同意用户协议和隐私政策"
        aria-checked={checked}
        hitSlop={16}
        style={look.tick}
        onPress={() => onChange(!checked)}
      >
        {checked ? (
          <Image
            source={getImageUrlByGlobal('theme/check_circle_outline.png')}
            tintColor={primary}
            style={look.checked}
          />
        ) : (
          <Image source={getImageUrlByGlobal('no-checked.png')} style={look.unchecked} />
        )}
      </Pressable>
      <Text style={look.text}>
        {'已阅读并同意\u00a0 '}
        <AgreementLink type={AgreementType.User} style={look.link}>
          用户协议
        </AgreementLink>
        {'\u00a0 和\u00a0 '}
        <AgreementLink type={AgreementType.Privacy} style={look.link}>
          隐私政策
        </AgreementLink>
      </Text>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 96 },
  tick: { width: 44, height: 44, justifyContent: 'center' },
  checked: { width: 32, height: 32 },
  unchecked: { width: 28, height: 28 },
  text: { flex: 1, fontSize: 24, lineHeight: 36, color: '#666' },
  link: { textDecorationLine: 'underline' },
})
