import { BargainActivityExecuteStatus as Phase, BargainRecordStatus as Status } from '@/common/enums/bargain'
import { ENDED } from '@/features/games/gameStatus'
import type { BargainRecord, ShelfBargain } from '@/services/promotions/bargain'

/** What a button of the page does. */
export type Step = 'start' | 'invite' | 'showCode' | 'buy' | 'seeOrders' | 'help' | 'bargainToo'

export interface Choice {
  text: string
  /** Without it, the button is disabled. */
  step?: Step
}

/** Whose bargaining the page shows. Visitors and those who have not begun see the goods alone. */
export interface Bargaining {
  isFriends: boolean
  record: BargainRecord | null
}

const START = '砍价拿'

function startOf({ executeStatus, bargainGoods }: ShelfBargain): Choice {
  if (executeStatus === Phase.ComPlete) return { text: ENDED }
  if (executeStatus === Phase.NotStarted) return { text: START }
  return bargainGoods?.remainingQuantity ? { text: START, step: 'start' } : { text: '已售罄' }
}

/** The last button is the primary one. */
export function choicesOf(activity: ShelfBargain, { isFriends, record }: Bargaining, hasHelped: boolean) {
  const isOver = activity.executeStatus === Phase.ComPlete
  const status = record?.status
  if (isFriends) {
    if (isOver) return [{ text: ENDED }]
    const ownWay: Choice = { text: START, step: 'bargainToo' }
    const isOpen = !record || status === Status.Processing
    const help: Choice = hasHelped ? { text: '已帮TA砍价' } : { text: '帮TA砍一刀', step: 'help' }
    return isOpen ? [ownWay, help] : [ownWay]
  }
  if (!record) return [startOf(activity)]
  const choices: Partial<Record<Status, Choice[]>> = {
    [Status.Processing]: isOver
      ? []
      : [
          { text: '二维码邀请', step: 'showCode' },
          { text: '立即邀请', step: 'invite' },
        ],
    [Status.Success]: [{ text: '立即购买', step: 'buy' }],
    [Status.Finish]: [{ text: '查看订单', step: 'seeOrders' }],
  }
  return (status && choices[status]) ?? []
}

/** The bargaining that friends can still help with. */
export function openIdOf({ isFriends, record }: Bargaining, linkedId?: string) {
  if (!record) return isFriends ? linkedId : undefined
  return record.status === Status.Processing ? record.id : undefined
}

/** How a bargaining has ended. */
export function outcomeOf({ executeStatus }: ShelfBargain, { isFriends, record }: Bargaining) {
  const status = record?.status
  const hasSucceeded = status === Status.Success || status === Status.Finish
  if (hasSucceeded) return isFriends ? '好友已砍价成功' : '砍价成功'
  const hasFailed =
    status === Status.Fail || (status === Status.Processing && executeStatus === Phase.ComPlete)
  return hasFailed ? '砍价未成功' : undefined
}
