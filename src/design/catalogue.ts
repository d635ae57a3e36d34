import type { ComponentType } from 'react'

import Root from './root/Root'

/** Every component that an operator can put on a page, by the type that the page's tree names. */
export const catalogue: Record<string, () => Promise<{ default: ComponentType<never> }>> = {
  // Every page has it.
  root: async () => ({ default: Root }),
  standardTabBar: () => import('./standardTabBar/StandardTabBar'),
  drawerTabBar: () => import('./drawerTabBar/DrawerTabBar'),

  divider: () => import('./divider/Divider'),
}
