import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

/** What a member agrees to by joining a merchant. */
function MerchantAgreement() {
  const look = useLook()
  const { privacyAgreement, agreementDescription } = usePageQuery()
  return (
    <>
      <CustomNavBar title={privacyAgreement} />
      <ScrollArea contentContainerStyle={look.page}>
        <Text style={look.text}>{agreementDescription}</Text>
      </ScrollArea>
    </>
  )
}

const useLook = createLook({
  page: { paddingVertical: 48, paddingHorizontal: 40 },
  text: { fontSize: 28, lineHeight: 48, color: '#333' },
})

export default withBasicPage([Disabled.Share])(MerchantAgreement)
