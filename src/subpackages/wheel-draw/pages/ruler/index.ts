import { loadedRulePage } from '@/features/games/loadedRulePage'
import type { Id } from '@/services/client'
import { getFontWheelDrawActivityById } from '@/services/games/lottery'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/wheel-draw/pages/ruler/index': { id?: Id }
  }
}

export default loadedRulePage(getFontWheelDrawActivityById)
