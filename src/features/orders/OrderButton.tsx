import type { ComponentProps } from 'react'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

/**
 * A button on the card of an order. What moves the order on is filled. What cancels or deletes it, or asks for its
 * money back, is outlined: `type="default"`.
 */
export function OrderButton({ style, ...props }: ComponentProps<typeof ThemeButton>) {
  const look = useLook()
  return <ThemeButton {...props} style={[look.button, props.type === 'default' && look.outlined, style]} />
}

const useLook = createLook({
  button: { minWidth: 148, minHeight: 60, paddingHorizontal: 16, fontSize: 25, fontWeight: 400 },
  outlined: { borderColor: '#000000', color: '#000000' },
})
