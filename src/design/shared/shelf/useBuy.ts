import { useAction } from '@/components/hooks/useAction'
import type { Id } from '@/services/client'
import { onBuy } from '@/session/checkout/buy'

interface Purchase {
  goodsId: Id
  productType?: string | null
  /** Told of a tap that counts, before its outcome is known. */
  onStart?: () => void
  onBought?: () => void
}

/**
 * The buy buttons of a shelf: while goods are on their way into the cart, a further tap on them sends nothing. After a
 * refusal, `askAgain` loads what the shelf shows of them.
 */
export const useBuy = (askAgain: (goodsId: Id) => unknown) =>
  useAction(
    async ({ goodsId, productType, onStart, onBought }: Purchase) => {
      const buying = onBuy(undefined, goodsId, productType ?? undefined)
      onStart?.()
      const bought = await buying
      if (bought) onBought?.()
      return bought
    },
    undefined,
    { rowOf: ({ goodsId }) => goodsId, sparesPage: ({ goodsId }) => askAgain(goodsId) },
  ).run
