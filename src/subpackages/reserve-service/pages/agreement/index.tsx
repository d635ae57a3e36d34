import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { Disabled } from '@/page-shell/disabled'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getStructuresById } from '@/services/mall/structure'

const RENTAL_AGREEMENT = 999

const loadAgreement = async () =>
  (await getStructuresById(RENTAL_AGREEMENT)).data.sections?.[0]?.contentOrText ?? ''

function ReserveServiceAgreementPage() {
  const look = useLook()
  const content = useLoad(loadAgreement, [], '读取租赁协议失败')
  useLoadingIndicator(content.loading)
  return (
    <>
      <CustomNavBar title="租赁协议" />
      <ScrollArea style={look.paper}>
        <VorlinSupportWrapper>
          {content.failed && <LoadFailure error={content.error} onRetry={content.reload} />}
          <View style={look.text}>{!!content.data && <RichTextPlus nodes={content.data} />}</View>
        </VorlinSupportWrapper>
      </ScrollArea>
    </>
  )
}

const useLook = createLook({ paper: { flex: 1, backgroundColor: '#fff' }, text: { padding: 32 } })

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(ReserveServiceAgreementPage)
