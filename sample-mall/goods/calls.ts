import type { Domain } from '../wire'
import { search } from './search'

export const goodsCalls: Domain[] = [search]
