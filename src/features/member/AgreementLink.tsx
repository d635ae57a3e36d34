import { type StyleProp, Text, type TextStyle } from 'react-native'

import type { AgreementType } from '@/common/enums/member'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getColorByTheme } from '@/store/theme'

interface Props {
  type: AgreementType.User | AgreementType.Privacy
  style?: StyleProp<TextStyle>
  children: string
}

/** Words within a text that open an agreement. */
export function AgreementLink({ type, style, children }: Props) {
  const open = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/login/pages/agreement/index', { title: type }) })
  return (
    <Text role="link" style={[{ color: getColorByTheme('primary') }, style]} onPress={open}>
      {children}
    </Text>
  )
}
