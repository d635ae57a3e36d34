import { useEffect, useRef, useState } from 'react'
import { useDebouncedCallback } from 'use-debounce'

import { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import { Stepper } from '@/components/inputs/Stepper'
import { useOptionalPageEvents } from '@/platform/navigation/PageHost'
import { showToast } from '@/platform/overlays/toast'

import { type PlacedItem, trackCartClick, updateItemQuantity } from './cartChanges'
import { getQuantityFault, getQuantityLimits } from './itemRules'
import { isWeighed } from './selection'

const senders = new Set<{ flush: () => unknown }>()

/** Whoever leaves for the checkout does not wait for the pause after the last tap. */
export const sendPendingQuantities = () => senders.forEach((sender) => sender.flush())

/** Of a burst of taps, the first and the last reach the server. */
export function QuantityStepper({ item, place }: PlacedItem) {
  const [pending, setPending] = useState<number>()
  // The field is blank where the server has left the quantity out.
  const held = item.quantity ?? 0
  const quantity = pending ?? held
  const send = useDebouncedCallback(
    (wanted: number) => {
      setPending(undefined)
      void updateItemQuantity({ item, place }, wanted)
    },
    300,
    { leading: true },
  )
  useOptionalPageEvents({ hide: () => void send.flush() })
  useEffect(() => {
    senders.add(send)
    return () => void senders.delete(send)
  }, [send])

  const oldQuantity = useRef(held)
  useEffect(() => {
    if (held !== oldQuantity.current)
      trackCartClick(item, held > oldQuantity.current ? '增加商品数量' : '减少商品数量')
    oldQuantity.current = held
  }, [item, held])

  function validate() {
    const title = getQuantityFault(item, quantity)
    if (title) showToast({ title })
    return !title
  }

  const limits = getQuantityLimits(item)

  function onQuantityChange(stepped: number) {
    // The stepper lets 0 pass, for lists that take it as a removal. The cart has its own ways to remove.
    const wanted = Math.max(stepped, limits.min)
    if (item.timeLimitRuleId || wanted === quantity) return
    setPending(wanted)
    send(wanted)
  }

  const isUnit = item.goods.displayUnit === GoodsDisplayUnit.Kg
  const weight = { type: ProductPricingType.Weight, quantity, isUnit, unit: isUnit ? 'kg' : 'g' }
  return (
    <Stepper
      {...limits}
      count={quantity}
      disabled={!!item.timeLimitRuleId}
      weight={isWeighed(item) ? weight : undefined}
      validate={validate}
      onChange={onQuantityChange}
    />
  )
}
