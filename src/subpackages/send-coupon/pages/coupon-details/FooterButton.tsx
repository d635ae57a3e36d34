import type { ComponentProps, ReactNode } from 'react'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

interface Props extends ComponentProps<typeof ThemeButton> {
  above?: ReactNode
  /** There is nothing more to be had. */
  isGrey?: boolean
}

export function FooterButton({ above, isGrey, ...button }: Props) {
  const look = useLook()
  return (
    <SafeAreaFooter style={look.footer}>
      {above}
      <ThemeButton {...button} style={[look.button, isGrey && look.grey]} />
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { backgroundColor: '#fff' },
  button: { minHeight: 84, marginVertical: 16, marginHorizontal: 32, fontSize: 30 },
  grey: { borderColor: '#f6f6f6', color: '#999', backgroundColor: '#f6f6f6', opacity: 1 },
})
