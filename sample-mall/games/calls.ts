import './records/seeds'
import type { Domain } from '../wire'
import { blindBox } from './blindBox'
import { drawGames } from './drawGames'
import { flipCard } from './flipCard'
import { lottery } from './lottery'
import { luckyRedPackage } from './luckyRedPackage'
import { openBox } from './openBox'
import { partnerGames } from './partner/partnerGames'
import { slotMachine } from './slotMachine'

export const gamesCalls: Domain[] = [
  lottery,
  luckyRedPackage,
  drawGames,
  blindBox,
  slotMachine,
  openBox,
  flipCard,
  partnerGames,
]
