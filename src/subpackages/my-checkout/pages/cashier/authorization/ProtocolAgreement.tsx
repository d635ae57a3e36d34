import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import { configuredPage } from '@/links/webPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { PaymentModeConfig } from '@/services/payment/paymentAuthorization'

interface Props {
  pendingConfigs: PaymentModeConfig[]
  agree: boolean
  onChange: (agree: boolean) => void
}

export function ProtocolAgreement({ pendingConfigs, agree, onChange }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const description = pendingConfigs[0]?.paymentAuthorizationProtocolConfig?.description
  return (
    <View style={look.agreement}>
      {!!description && <Text style={look.description}>{description}</Text>}
      <Pressable role="checkbox" aria-checked={agree} style={look.row} onPress={() => onChange(!agree)}>
        <Radio checked={agree} />
        <Text style={look.text}>我已阅读并同意以下协议</Text>
      </Pressable>
      {pendingConfigs.map(({ paymentMode, paymentAuthorizationProtocolConfig: protocol }) => {
        const query = { id: protocol?.protocolArticleId, name: protocol?.protocolArticleName }
        const url = pageUrl('/subpackages/my-checkout/pages/protocol-article/index', query)
        return (
          <Text
            key={paymentMode}
            role="link"
            style={[look.protocol, { color: primary }]}
            onPress={() => appRouter.navigateTo(configuredPage(url))}
          >
            《{query.name}》
          </Text>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  agreement: { paddingTop: 24 },
  description: { marginBottom: 32, fontSize: 24, color: '#999' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  text: { fontSize: 26, color: '#666' },
  protocol: { alignSelf: 'flex-start', marginLeft: 36, paddingVertical: 8, fontSize: 26 },
})
