/*
 * Wraps Price in two styles: a bold main price with enlarged yuan, and a smaller struck-through
 * reference. Both derive isWeighed from the presence of a unit, but only the main price prints it.
 */
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import type { Amount } from '@/store/records/goods'

interface Props {
  amount?: Amount | null
  color?: string
  /** Of weighed goods, whose prices may have a third decimal. */
  unit?: string
  /** Leaves out ".00". */
  isShort?: boolean
}

/**
 * A unit of kg sets isWeighed and appends /kg; without a unit neither happens.
 */
export function MainPrice({ color, unit, ...price }: Props & { sign?: string }) {
  const look = useLook()
  return (
    <Price {...price} isWeighed={!!unit} style={[look.main, { color }]} yuanStyle={look.integer}>
      {unit && `/${unit}`}
    </Price>
  )
}

/**
 * The default grey replaces only an undefined colour, which PriceRow relies on.
 */
export function ReferencePrice({ color = '#999', unit, ...price }: Props) {
  const look = useLook()
  return <Price {...price} sign="¥" isWeighed={!!unit} style={[look.reference, { color }]} />
}

const useLook = createLook({
  main: { fontSize: 28, fontWeight: 600 },
  integer: { fontSize: 52 },
  reference: { fontSize: 24, textDecorationLine: 'line-through' },
})
