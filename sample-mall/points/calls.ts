import type { Domain } from '../wire'
import { gold } from './gold'
import { points } from './points'

export const pointsCalls: Domain[] = [gold, points]
