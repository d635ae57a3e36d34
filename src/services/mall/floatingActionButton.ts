import type { FloatingActionButton } from '@/store/slices/floatingActionButton'

import { type Answer, get } from '../client'

export const getPublicFloatingActionButton = (): Answer<FloatingActionButton[]> =>
  get('/WEB-API/public/floating_action_button')
