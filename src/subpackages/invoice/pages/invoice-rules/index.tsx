import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { articleIds, readArticle } from '../../invoiceArticles'

function InvoiceRules() {
  const look = useLook()
  const rules = useLoad(() => readArticle(articleIds.rules))
  return (
    <VorlinSupportWrapper>
      {rules.failed && <LoadFailure error={rules.error} onRetry={rules.reload} />}
      {!!rules.data && <RichTextPlus nodes={rules.data} space="nbsp" style={look.text} />}
    </VorlinSupportWrapper>
  )
}

const useLook = createLook({ text: { padding: 32 } })

export default withBasicPage()(withBasicTheme({ navigatorBar: {}, support: false })(InvoiceRules))
