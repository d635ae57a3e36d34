import { useEffect, useRef, useState } from 'react'

import { VirtualProductTypeEnum } from '@/common/enums/virtualProduct'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { postCreditVirtualProductCheckouts } from '@/services/points/creditShop'
import { saveVirtualProductCheckout } from '@/session/points/saveVirtualProductCheckout'
import { dispatch, getState } from '@/store/store'

import { placeOrder, tellOrderFailure } from './placeOrder'

/** The checkout that the page's address names, priced anew for each quantity. */
export function useCreditCheckout() {
  const { goodsId = '', saleRuleId = '', quantity: firstQuantity } = usePageQuery()
  const isLoggedIn = useLoginNeeded()
  const [handedOver] = useState(() => getState().creditShop.creditShopCheckout)
  useEffect(() => dispatch(saveVirtualProductCheckout(null)), [])
  const [wanted, setWanted] = useState<number>()
  // A typed quantity is told at the very tap on the button, before anything has been drawn anew.
  const pricings = useRef(0)

  async function price(quantity: number) {
    const ids = { goodsId: parseInt(goodsId, 10), saleRuleId: parseInt(saleRuleId, 10) }
    return (
      await postCreditVirtualProductCheckouts({ ...ids, quantity, type: VirtualProductTypeEnum.CreditEshop })
    ).data
  }

  const checkout = useLoad(
    isLoggedIn && (async () => handedOver ?? price(Number(firstQuantity) || 1)),
    [],
    '接口错误',
  )
  useLoadingIndicator(checkout.loading)

  const submit = useAction(async () => {
    if (checkout.data && !checkout.loading && !pricings.current) await placeOrder(checkout.data, saleRuleId)
  }, tellOrderFailure)

  async function onQuantityChange(quantity: number) {
    if (quantity < 1 || submit.running) return
    setWanted(quantity)
    pricings.current += 1
    await checkout.change(() => price(quantity))
    pricings.current -= 1
  }

  const quantity = (checkout.loading && wanted) || checkout.data?.product.quantity
  return { checkout, quantity, onQuantityChange, submit }
}
