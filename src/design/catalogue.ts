import type { ComponentType } from 'react'

/** Every component that an operator can put on a page, by the type that the page's tree names. */
export const catalogue: Record<string, () => Promise<{ default: ComponentType<never> }>> = {
  root: () => import('./root/Root'),
  divider: () => import('./divider/Divider'),
}
