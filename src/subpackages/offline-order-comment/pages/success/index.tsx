import { commentDetailUrl } from '@/features/receipts/receiptPages'
import { Submitted } from '@/features/receipts/Submitted'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { appRouter, routeTo } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getHomePathByTenant } from '@/store/tenant'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/offline-order-comment/pages/success/index': { id: Id }
  }
}

function OfflineOrderCommentSuccess() {
  const { id = '' } = usePageQuery<'/subpackages/offline-order-comment/pages/success/index'>()
  return (
    <Submitted
      title="评价成功"
      review={{ label: '查看评价', onPress: () => appRouter.redirectTo({ url: commentDetailUrl(id) }) }}
      onward={{ label: '返回首页', onPress: () => routeTo({ url: getHomePathByTenant() }) }}
    />
  )
}

export default withBasicPage([Disabled.Share])(OfflineOrderCommentSuccess)
