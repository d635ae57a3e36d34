import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { SettingAgreement } from '@/store/slices/systemConfig'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  agreement: SettingAgreement
  checked: boolean
  onToggle: () => void
}

/** The circle by which the member accepts the agreement, and the way to its text. */
export function ClosingAgreement({ agreement, checked, onToggle }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { id, name, agreementPrefix, agreementSuffix } = agreement
  const title = name ?? ''
  const read = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/my-profile/pages/privacy-agreement/index', { id, title, type: 'logout' }),
    })
  return (
    <View style={look.row}>
      <Pressable
        role="checkbox"
        aria-label="同意注销协议"
        aria-checked={checked}
        style={look.check}
        onPress={onToggle}
      >
        <CheckCircle checked={checked} />
      </Pressable>
      <Text style={look.text}>
        {agreementPrefix}
        <Text role="link" style={{ color: primary }} onPress={read}>
          {`《${title}》`}
        </Text>
        {agreementSuffix}
      </Text>
    </View>
  )
}

function CheckCircle({ checked }: { checked: boolean }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  if (!checked) return <View style={[look.circle, look.empty, { borderColor: color }]} />
  return (
    <Image source={getImageUrlByGlobal('theme/check_circle.png')} tintColor={color} style={look.circle} />
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingRight: 32 },
  check: { padding: 24, paddingLeft: 32, paddingRight: 16 },
  circle: { width: 32, height: 32, borderRadius: 16 },
  empty: { borderWidth: 2 },
  text: { flex: 1, paddingVertical: 22, fontSize: 24, lineHeight: 36, color: '#333' },
})
