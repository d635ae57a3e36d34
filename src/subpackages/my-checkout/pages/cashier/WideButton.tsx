import type { ComponentProps } from 'react'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

/** The button at the foot of the cashier, and of each of its sheets. */
export function WideButton(props: Omit<ComponentProps<typeof ThemeButton>, 'style'>) {
  return <ThemeButton {...props} style={useLook().button} />
}

const useLook = createLook({ button: { height: 88, marginHorizontal: 32, marginVertical: 20, fontSize: 32 } })
