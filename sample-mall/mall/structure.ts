import { withId } from '../ids'
import { agreements, algorithmNotice } from '../member/agreement'
import { protocol } from '../payment/records/authorizations'
import { type Domain, refuse } from '../wire'

const text = (name: string, points: string[]) => ({
  sections: [
    { name, content_or_text: points.map((point, index) => `<p>${index + 1}. ${point}</p>`).join('') },
  ],
})

/** Articles that the back office edits. */
const articles = [protocol]

/** Texts that the back office edits, by the ids under which the app knows them. */
const structures: Record<string, object> = {
  2022071: text('储值卡使用规则', [
    '储值卡可用于线上商城和各专柜的消费，不可兑换现金。',
    '每笔订单可使用的金额以收银台显示为准，不足部分可用其他方式支付。',
    '支付时需输入支付密码。订单取消或退款后，金额将退回储值卡。',
  ]),
  2022081: text('余额券使用说明', [
    '余额券可分多次使用，用完为止，过期作废。',
    '一笔订单可同时使用多张余额券，单次结算多专柜商品时无法使用。',
    '订单取消或退款后，金额将退回原余额券。',
  ]),
  20361: { sections: [algorithmNotice], children: null },
  20003: {
    children: agreements.map(({ id, name, content }) => ({
      id,
      name,
      sections: [{ name, content_or_text: content }],
    })),
  },
}

export const structure: Domain = (mall) => {
  mall.get('/api/articles/:id', (context) =>
    context.json(withId(articles, context.req.param('id')) ?? refuse(404, '内容不存在', 404)),
  )
  mall.get('/api/structures/:id', (context) =>
    context.json(structures[context.req.param('id')] ?? refuse(404, '内容不存在', 404)),
  )
}
