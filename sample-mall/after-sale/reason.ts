import { type SentId, withId } from '../ids'
import { type Domain, refuse } from '../wire'

const numbered = (first: number, names: string[]) => names.map((name, index) => ({ id: first + index, name }))

const reasons = {
  GOODS: numbered(11, [
    '七天无理由退货',
    '质量问题',
    '商品与描述不符',
    '尺码不合适',
    '商品破损或漏液',
    '少件或发错货',
  ]),
  AFTER_SALE: numbered(21, ['买多了或买错了', '计划有变，没时间使用', '门店无法使用']),
  MALL_ACTIVITY: numbered(31, ['时间冲突，无法参加', '选错了场次', '身体不适']),
}

export const reasonOf = (set: keyof typeof reasons, id: SentId) =>
  withId(reasons[set], id)?.name ?? refuse(21001, '请选择申请原因')

export const reason: Domain = (mall) => {
  mall.get('/NUBRA-ORDER/front/after_sales/reasons', (context) => context.json(reasons.GOODS))
  mall.get('/COUPON/front/after_sales/reasons', (context) =>
    context.json(context.req.query('type') === 'MALL_ACTIVITY' ? reasons.MALL_ACTIVITY : reasons.AFTER_SALE),
  )
}
