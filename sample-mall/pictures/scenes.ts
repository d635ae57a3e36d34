import { picture, type Scenes, words } from './drawing'
import { app } from './scenes/app'
import { campaigns } from './scenes/campaigns'
import { cards } from './scenes/cards'
import { coupons } from './scenes/coupons'
import { games } from './scenes/games'
import { labels } from './scenes/labels'
import { live } from './scenes/live'
import { missing } from './scenes/missing'
import { pages } from './scenes/pages'
import { rain } from './scenes/rain'
import { receipts } from './scenes/receipts'
import { reservations } from './scenes/reservations'
import { shelves } from './scenes/shelves'
import { wallet } from './scenes/wallet'

export const scenes: Scenes = {
  ...app,
  ...campaigns,
  ...cards,
  ...coupons,
  ...games,
  ...labels,
  ...live,
  ...missing,
  ...pages,
  ...rain,
  ...receipts,
  ...reservations,
  ...wallet,
  ...shelves,
}

/** The footer names who runs the platform: "support/support-vorlin.png" names Vorlin. */
function supporter(name: string) {
  const company = name.split(' ').at(-1)!.toUpperCase()
  return picture(
    252,
    144,
    words(company, 126, 74, 30, { color: '#b9c2bd', weight: 700, align: 'middle', spacing: 4 }),
    words('提供技术支持', 126, 108, 20, { color: '#b9c2bd', align: 'middle', spacing: 2 }),
  )
}

/** A picture that is more than an icon, if the name is that of one. */
export function drawScene(name: string) {
  if (name.startsWith('support ')) return supporter(name)
  const scene = scenes[name.replace(/ new$/, '')] ?? scenes[name]
  return scene?.()
}
