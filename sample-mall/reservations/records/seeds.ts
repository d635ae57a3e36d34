import { fromNow, hours, minutes, onDay } from '../../clock'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { payReceipt, refundReceipt } from '../../payment/records/paymentReceipts'
import { giftOf, giftRuleById, giftRuleIds, keepReservedGift } from './gifts'
import { keepRental, type Rental } from './rentals'
import { serviceById, serviceIds } from './services'

const memberId = memberIds.linXia
const nextId = countFrom(28_001)

function seedRental(serviceId: number, status: Rental['status'], dayOffset: number, payBy?: number) {
  const service = serviceById(serviceId)
  const day = onDay(dayOffset)
  const place = service.places[0] ?? { id: 1, name: 'L1 总服务台' }
  const rental = keepRental(
    { id: nextId(), memberId, subsiteId: 1, service, place, day },
    onDay(Math.min(dayOffset, 0)),
    payBy,
  )
  const { receipt } = rental
  if (receipt && status !== 'CREATE') payReceipt(receipt, 'CHINA_UMS_WECHAT_APP_PAY')
  if (receipt && (status === 'CLOSE' || status === 'CANCEL')) refundReceipt(receipt)
  rental.status = status
  if (status === 'RECEIVE' || status === 'CLOSE') rental.lentAt = day + hours(10.5)
  if (status === 'CLOSE') rental.returnedAt = day + hours(18.25)
}

const usual = [serviceIds.free, serviceIds.deposit, serviceIds.points]
for (let visit = 22; visit > 0; visit--) seedRental(usual[visit % usual.length]!, 'CLOSE', -4 * visit)
seedRental(serviceIds.thin, 'CANCEL', -3)
seedRental(serviceIds.points, 'CANCEL', -3)
seedRental(serviceIds.deposit, 'CANCEL', -2)
seedRental(serviceIds.deposit, 'RECEIVE', -1)
seedRental(serviceIds.long, 'PAYMENT', 3)
seedRental(serviceIds.points, 'PAYMENT', 2)
seedRental(serviceIds.free, 'PAYMENT', 1)
seedRental(serviceIds.long, 'CREATE', 4, fromNow(hours(12)))
seedRental(serviceIds.deposit, 'CREATE', 1, fromNow(minutes(5)))

const weekly = giftRuleById(giftRuleIds.past)
for (let week = 24; week > 0; week--) {
  keepReservedGift({
    memberId,
    rule: weekly,
    gift: giftOf(weekly, 'COOKIE'),
    day: onDay(-7 * week),
    isCollected: week % 8 !== 0,
  })
}

const anniversary = giftRuleById(giftRuleIds.booked)
keepReservedGift({
  memberId,
  rule: anniversary,
  gift: giftOf(anniversary, 'BEAR'),
  day: onDay(2),
  slot: '14:00-17:00',
})
