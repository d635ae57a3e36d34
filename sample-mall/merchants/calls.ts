import type { Domain } from '../wire'

export const merchantsCalls: Domain[] = []
