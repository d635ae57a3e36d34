import { keepTicketAfterSale } from '../../after-sale/records/auditedAfterSales'
import { ago, days, fromNow, hours, minutes } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { activityIds as ids } from './activities'
import { awaitPayment, seedTicketOrder } from './ticketOrders'

const seed = (id: number, activityId: number, age: number, more?: Parameters<typeof seedTicketOrder>[4]) =>
  seedTicketOrder(memberIds.linXia, id, activityId, ago(age), more)

// She is expected today and tomorrow.
seed(8501, ids.free, days(2))
seed(8502, ids.forPoints, days(1))

awaitPayment(seed(8503, ids.flowers, minutes(5)), fromNow(hours(26)))
awaitPayment(seed(8504, ids.candles, minutes(27)), fromNow(minutes(3)))

const partlyRefunded = seed(8505, ids.forMoney, hours(3), { roundIndex: 4, quantity: 3, isChanged: true })
keepTicketAfterSale(partlyRefunded, 1, {
  id: 6465,
  stage: 'refunded',
  reason: '时间冲突，无法参加',
  pictures: [],
  appliedAt: ago(hours(2)),
  passedAt: ago(minutes(90)),
  endedAt: ago(hours(1)),
})

seed(8506, ids.needsReview, hours(5), { status: 'WAIT_AUDIT' })
seed(8507, ids.needsReview, days(3), {
  status: 'AUDIT_REJECTED',
  auditMark: '本期名额优先留给首次参加的跑友',
})
seed(8508, ids.oldFilms, hours(8), { quantity: 2 })
seed(8509, ids.over, days(14))
seed(8510, ids.thin, days(6))
seed(8511, ids.long, days(7), { status: 'CANCELED', paidAt: undefined })

for (let index = 0; index < 14; index++) {
  const isCancelled = index % 3 === 2
  seed(8512 + index, index % 2 ? ids.over : ids.forMoney, days(15 + index), {
    status: isCancelled ? 'CANCELED' : 'CONSUMED',
    ...(isCancelled && { paidAt: undefined }),
  })
}
