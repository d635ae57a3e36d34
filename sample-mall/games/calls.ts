import type { Domain } from '../wire'
import { luckyRedPackage } from './luckyRedPackage'

export const gamesCalls: Domain[] = [luckyRedPackage]
