import { dayText, timeText } from '../clock'
import { memberOf } from '../member/members'
import { type Domain, onTheWire, paged } from '../wire'
import { type TicketOrder, ticketOrders } from './records/ticketOrders'

const describeRow = ({ id, activity, round }: TicketOrder) => ({
  id,
  joinDateTime: timeText(round.startsAt),
  activityInfo: { mallActivityId: activity.id, mallActivityName: activity.name },
})

export const myTickets: Domain = (mall) => {
  mall.get('/AFFILIATE-MARKETING/front/ticket_purchases/mine', (context) => {
    const { order_status: asked, join_start_date: first, join_end_date: last } = context.req.query()
    const wanted = asked === 'WAIT_CONSUME' ? 'WAIT_JOIN' : asked
    const member = memberOf(context)
    const rows = ticketOrders
      .filter(({ memberId }) => memberId === member.id)
      .filter(({ status }) => wanted === 'ALL' || status === wanted)
      .filter(
        ({ round }) =>
          (!first || first <= dayText(round.endsAt)) && (!last || dayText(round.startsAt) <= last),
      )
    return context.json(onTheWire(paged(context, rows.map(describeRow))))
  })
}
