import { loadedRulePage } from '@/features/games/loadedRulePage'
import { getFontWheelDrawActivityById } from '@/services/games/lottery'

export default loadedRulePage(getFontWheelDrawActivityById)
