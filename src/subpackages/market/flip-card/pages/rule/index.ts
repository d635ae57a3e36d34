import { loadedRulePage } from '@/features/games/loadedRulePage'
import { getFlipCardActivitiesDetail } from '@/services/games/drawGame'

export default loadedRulePage(getFlipCardActivitiesDetail)
