import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { articleIds, readArticle } from '../../invoiceArticles'
import { NoInvoices } from '../../InvoiceCenterEmptyView'

function InvoiceRules() {
  const look = useLook()
  const rules = useLoad(() => readArticle(articleIds.rules))
  useLoadingIndicator(rules.loading)
  return (
    <VorlinSupportWrapper>
      {rules.failed && <LoadFailure error={rules.error} onRetry={rules.reload} />}
      {rules.data === '' && <NoInvoices text="暂无说明" />}
      {!!rules.data && <RichTextPlus nodes={rules.data} space="nbsp" style={look.text} />}
    </VorlinSupportWrapper>
  )
}

const useLook = createLook({ text: { padding: 32 } })

export default withBasicPage()(withBasicTheme({ support: false })(InvoiceRules))
