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

/** The buy buttons of a shelf: while one purchase is under way, a further tap sends nothing. */
export const useBuy = () =>
  useAction(async ({ goodsId, productType, onStart, onBought }: Purchase) => {
    const buying = onBuy(undefined, goodsId, productType ?? undefined)
    onStart?.()
    if (await buying) onBought?.()
  }).run
