import { rulePage } from '@/features/games/rulePage'

export default rulePage({ shows: 'text' })
