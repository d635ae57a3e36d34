import type { Domain } from '../wire'

export const activitiesCalls: Domain[] = []
