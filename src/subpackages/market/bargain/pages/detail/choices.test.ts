import { BargainActivityExecuteStatus as Phase, BargainRecordStatus as Status } from '@/common/enums/bargain'

import { choicesOf, outcomeOf } from './choices'

const { NotStarted, Started, ComPlete } = Phase
const { Processing, Fail, Success, Finish } = Status

/** "-" is a member without a bargaining, or a visitor. A choice in brackets is disabled. */
// prettier-ignore
const cases: [Phase | null, 'own' | "a friend's", Status | null | '-', string, string | undefined][] = [
  [Started, 'own', '-', '砍价拿', undefined],
  [null, 'own', '-', '砍价拿', undefined],
  [NotStarted, 'own', '-', '(砍价拿)', undefined],
  [ComPlete, 'own', '-', '(活动已结束)', undefined],
  [Started, 'own', Processing, '二维码邀请 立即邀请', undefined],
  [ComPlete, 'own', Processing, '', '砍价未成功'],
  [Started, 'own', Fail, '', '砍价未成功'],
  [ComPlete, 'own', Success, '立即购买', '砍价成功'],
  [ComPlete, 'own', Finish, '查看订单', '砍价成功'],
  [Started, 'own', null, '', undefined],
  [Started, "a friend's", '-', '砍价拿 帮TA砍一刀', undefined],
  [Started, "a friend's", Processing, '砍价拿 帮TA砍一刀', undefined],
  [Started, "a friend's", Finish, '砍价拿', '好友已砍价成功'],
  [Started, "a friend's", Fail, '砍价拿', '砍价未成功'],
  [Started, "a friend's", null, '砍价拿', undefined],
  [ComPlete, "a friend's", Processing, '(活动已结束)', '砍价未成功'],
]

test.each(cases)(
  'in an activity that is %s, %s bargaining that is %s offers "%s" and says %s',
  (executeStatus, whose, status, offered, outcome) => {
    const activity = { id: 1, executeStatus, bargainGoods: { remainingQuantity: 3 } }
    const record = status === '-' ? null : { id: 2, status }
    const bargaining = { isFriends: whose !== 'own', record }
    const texts = choicesOf(activity, bargaining, false).map(({ text, step }) => (step ? text : `(${text})`))
    expect([texts.join(' '), outcomeOf(activity, bargaining)]).toEqual([offered, outcome])
  },
)

test('nobody begins to bargain for what has sold out, and nobody helps twice on one page', () => {
  const activity = { id: 1, executeStatus: Started, bargainGoods: { remainingQuantity: 0 } }
  expect(choicesOf(activity, { isFriends: false, record: null }, false)).toEqual([{ text: '已售罄' }])
  expect(choicesOf(activity, { isFriends: true, record: null }, true).at(-1)).toEqual({ text: '已帮TA砍价' })
})
