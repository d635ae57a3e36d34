import type { ComponentProps } from 'react'

import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

/** The price on the card of an order, whose yuan stand out. */
export function OrderPrice({ color = '#000', ...price }: ComponentProps<typeof Price> & { color?: string }) {
  const look = useLook()
  return <Price sign="¥" {...price} style={[look.price, { color }]} yuanStyle={look.yuan} />
}

const useLook = createLook({ price: { fontSize: 24, fontWeight: 500 }, yuan: { fontSize: 34 } })
