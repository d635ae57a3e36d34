import type { FloatingActionButton } from '@/store/slices/floatingActionButton'

import { type Answer, getList, inQuiet } from '../client'

export const getPublicFloatingActionButton = (): Answer<FloatingActionButton[]> =>
  getList('/WEB-API/public/floating_action_button', undefined, inQuiet)
