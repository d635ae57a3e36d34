import { ago, days } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { line, seedOrder } from './seedOrder'

const { linXia, guBei } = memberIds

seedOrder(linXia, 'received', { id: 5001, lines: [line(productIds.teddy)] })
seedOrder(linXia, 'shipped', { id: 5002, lines: [line(productIds.runningShoes)], placedAt: ago(days(2)) })
seedOrder(linXia, 'shipped', { id: 5003, lines: [line(productIds.coffeeGiftBox)] })
seedOrder(linXia, 'unpaid', { id: 5004, lines: [line(productIds.candle)] })
seedOrder(linXia, 'paid', { id: 5005, lines: [line(productIds.tulips), line(2203, 2)], freight: 8 })
seedOrder(linXia, 'cancelled', { id: 5006, lines: [line(productIds.dress)] })
seedOrder(linXia, 'received', {
  id: 5007,
  lines: [line(productIds.thin)],
  delivery: { modeId: 1002 },
  placedAt: ago(days(8)),
})
seedOrder(linXia, 'received', {
  id: 5008,
  lines: [line(productIds.long)],
  promotionDiscount: 888,
  remark:
    '这是送给长辈的礼物，请用礼盒包装，不要放价签和小票，工作日六点以后再送，到了先打电话。老人家耳朵不太好，多响几声；没人接就放在一楼门卫王师傅那里。',
  placedAt: ago(days(9)),
})
seedOrder(guBei, 'unpaid', { id: 5009, lines: [line(productIds.sixtyYuan)] })

const untracked = seedOrder(memberIds.thin, 'shipped', { id: 5010, lines: [line(productIds.thin)] })
for (const parcel of untracked.parcels) Object.assign(parcel, { status: '待揽收', tracks: undefined })

// Her weekly fruit fills the list up to a third page.
for (let week = 0; week < 16; week++) {
  const lines = [line(2101 + week), line(2120 + week, 2)]
  const order = seedOrder(linXia, 'received', { id: 5101 + week, lines, placedAt: ago(days(14 + week * 7)) })
  for (const each of order.lines) each.isReviewed = true
}
