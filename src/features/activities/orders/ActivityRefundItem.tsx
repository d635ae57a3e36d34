import { MallActivityRefundStatusText } from '@/common/enums/afterSale'
import { ticketAfterSaleUrl } from '@/features/after-sale/afterSalePages'
import { appRouter } from '@/platform/navigation/appRouter'
import type { MallActivityRefundRow } from '@/services/activities/ticketPurchaseRecords'

import { TicketPrice } from '../TicketPrice'
import { listRefundPieces } from '../ticketPrices'
import { OrderCard } from './OrderCard'
import { OrderedActivity } from './OrderedActivity'

export function ActivityRefundItem({ entity }: { entity: MallActivityRefundRow }) {
  const { subsiteName, picture, mallActivityName, joinDateTime } =
    entity.ticketPurchaseRecordActivityRoundBasicInfo ?? {}
  return (
    <OrderCard
      subsiteName={subsiteName}
      status={entity.refundStatus ? MallActivityRefundStatusText[entity.refundStatus] : undefined}
      quantity={entity.afterSalesQuantity}
      total={<TicketPrice pieces={listRefundPieces(entity.totalRefundAmount, entity.totalRefundPoints)} />}
      onPress={() => appRouter.navigateTo({ url: ticketAfterSaleUrl(entity.serviceApplyId) })}
    >
      <OrderedActivity
        picture={picture?.url}
        name={mallActivityName}
        joinDateTime={joinDateTime}
        quantity={entity.afterSalesQuantity}
      />
    </OrderCard>
  )
}
