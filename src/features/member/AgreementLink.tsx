import { type StyleProp, Text, type TextStyle } from 'react-native'

import type { AgreementType } from '@/common/enums/member'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'

interface Props {
  type: AgreementType.User | AgreementType.Privacy
  style?: StyleProp<TextStyle>
  children: string
}

/** Words within a text that open an agreement. */
export function AgreementLink({ type, style, children }: Props) {
  const { primary } = useThemeTones()
  const open = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/login/pages/agreement/index', { title: type }) })
  return (
    <Text role="link" style={[{ color: primary }, style]} onPress={open}>
      {children}
    </Text>
  )
}
