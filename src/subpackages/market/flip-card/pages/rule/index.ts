import { loadedRulePage } from '@/features/games/loadedRulePage'
import type { Id } from '@/services/client'
import { getFlipCardActivitiesDetail } from '@/services/games/drawGame'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/market/flip-card/pages/rule/index': { id?: Id }
  }
}

export default loadedRulePage(getFlipCardActivitiesDetail)
