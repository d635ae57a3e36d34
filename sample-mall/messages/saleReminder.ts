import { goodsById } from '../goods/records/goods'
import { createMarks } from '../marks'
import { memberOf } from '../member/members'
import { offerById } from '../points/records/offers'
import type { Domain } from '../wire'

/** By the id of the goods. */
const saleReminders = createMarks()

/** By the id of the points shop's offer. */
const offerReminders = createMarks()

export const saleReminder: Domain = (mall) => {
  mall.post('/NUBRA-MESSAGE/front/message_reminds', async (context) => {
    const member = memberOf(context)
    const { obj_id: id, template_type: type } = await context.req.json()
    if (type === 'CREDIT_ESHOP_SALE_REGULAR') offerReminders.add(member.id, offerById(id).id)
    else saleReminders.add(member.id, goodsById(id).id)
    return context.json({}, 201)
  })
}
