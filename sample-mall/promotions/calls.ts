import type { Domain } from '../wire'

export const promotionsCalls: Domain[] = []
