import { useState } from 'react'

import { LoadFailure } from '@/components/states/LoadFailure'
import { getMallActivityAfterSalesDetail } from '@/services/after-sale/afterSale'
import type { Id } from '@/services/client'

import { afterSalePage } from '../../shared/afterSalePage'
import { joinAmounts } from '../../shared/amounts'
import { ApplicationFacts } from '../../shared/ApplicationFacts'
import { getDetailProgressBarInfo } from '../../shared/auditProgress'
import { GoodsRow } from '../../shared/GoodsRow'
import { PageColumn } from '../../shared/PageColumn'
import { Panel } from '../../shared/Panel'
import { ProgressBanner } from '../../shared/ProgressBanner'
import { countText } from '../../shared/quantities'
import { TicketAmountPopup } from '../../shared/TicketAmountPopup'
import { useAfterSaleRecord } from '../../shared/useAfterSaleRecord'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/after-sale/pages/mall-activity-after-sale-detail/index': { afterSaleId: Id }
  }
}

function MallActivityAfterSaleDetail() {
  const { data: record, loading, error, reload } = useAfterSaleRecord(getMallActivityAfterSalesDetail)
  const [isOpen, setOpen] = useState(false)
  if (!record) return !loading && <LoadFailure error={error} onRetry={reload} />

  const activity = record.ticketPurchaseRecordActivityRoundBasicInfo
  return (
    <PageColumn>
      <ProgressBanner {...getDetailProgressBarInfo('tickets', record)} />
      <Panel isRadius>
        <GoodsRow
          picture={activity?.picture?.url}
          name={activity?.mallActivityName}
          styleName={activity?.joinDateTime}
          quantity={countText(record.afterSalesQuantity)}
        />
        <ApplicationFacts
          number={record.serviceApplyNo}
          type="退款"
          reason={record.reason?.reason}
          amount={joinAmounts(record.totalRefundAmount, record.totalRefundPoints) || undefined}
          onExplainAmount={() => setOpen(true)}
          remark={record.memberRemark}
          pictures={record.memberPictures?.map(({ url }) => url)}
        />
      </Panel>
      <TicketAmountPopup heading="退款" amounts={record} visible={isOpen} onClose={() => setOpen(false)} />
    </PageColumn>
  )
}

export default afterSalePage(MallActivityAfterSaleDetail, {
  navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
})
