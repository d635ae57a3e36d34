import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Answer } from '@/services/client'
import { NoOrderNamed, orderOnce } from '@/session/orderOnce'

/** Orders under a mask. The list at `ordersUrl` shows whether an order stands whose answer was lost. */
export const sendOrder = <Order>(post: () => Answer<Order>, ordersUrl: string) =>
  orderOnce(async () => {
    const answer = await showLoadingWhile({ title: '提交中', mask: true }, post)
    if (!answer.data) throw new NoOrderNamed('The answer holds no order')
    return answer
  }, ordersUrl)
