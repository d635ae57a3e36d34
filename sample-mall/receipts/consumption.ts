import type { Context } from 'hono'

import { dayText, timeText } from '../clock'
import { ownerOf } from '../member/members'
import { merchantById } from '../merchants/records/merchants'
import { sum } from '../money'
import { type Domain, ifPresent, onTheWire, paged } from '../wire'
import { lineAmountOf, returnsOf, tillReceiptsOf } from './records/tillReceipts'

/** A row for each line of the period's till receipts. What was returned counts against them. */
function consumptionOf(context: Context) {
  const { memberId, subsiteId } = ownerOf(context)
  const { start_time: first = '', end_time: last = '' } = context.req.query()
  return tillReceiptsOf(memberId)
    .flatMap((receipt) => [...returnsOf(receipt), receipt])
    .filter(
      (receipt) =>
        receipt.subsiteId === subsiteId && dayText(receipt.at) >= first && dayText(receipt.at) <= last,
    )
    .sort((one, other) => other.at - one.at)
    .flatMap(({ lines, at, merchantId, returnOf }) =>
      lines.map((line) => ({
        productName: returnOf ? `退货：${line.name}` : line.name,
        price: lineAmountOf(line) * (returnOf ? -1 : 1),
        data: timeText(at),
        location: ifPresent(merchantId, (id) => merchantById(id).name),
      })),
    )
}

export const consumption: Domain = (mall) => {
  mall.get('/MEMBER-BENEFITS/front/consumption_records/mine', (context) =>
    context.json(onTheWire(paged(context, consumptionOf(context)))),
  )

  mall.get('/MEMBER-BENEFITS/front/consumption_records/mine/amount', (context) =>
    context.json({ amount: sum(consumptionOf(context).map(({ price }) => price)) }),
  )
}
