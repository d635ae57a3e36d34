import { NavigationBar } from '@/page-shell/NavigationBar'
import type { AppConfig } from '@/platform/navigation/pageTable'

import { activities } from './activities'
import { afterSale } from './after-sale'
import { campaigns } from './campaigns'
import { checkout } from './checkout'
import { content } from './content'
import { coupons } from './coupons'
import { distribution } from './distribution'
import { games } from './games'
import { goods } from './goods'
import { invoices } from './invoices'
import { kit } from './kit'
import { mall } from './mall'
import { member } from './member'
import { merchants } from './merchants'
import { messages } from './messages'
import { orders } from './orders'
import { parking } from './parking'
import { payment } from './payment'
import { points } from './points'
import { promotions } from './promotions'
import { receipts } from './receipts'
import { reservations } from './reservations'
import { virtualGoods } from './virtual-goods'

/** Every page, by subject: its route, how it is framed, and its file, which loads when the page first opens. */
export const appConfig: AppConfig = {
  pages: {
    // The first page of all is the home page.
    ...mall,
    ...member,
    ...goods,
    ...checkout,
    ...orders,
    ...afterSale,
    ...content,
    ...merchants,
    ...messages,
    ...payment,
    ...parking,
    ...promotions,
    ...coupons,
    ...points,
    ...games,
    ...campaigns,
    ...activities,
    ...reservations,
    ...receipts,
    ...virtualGoods,
    ...invoices,
    ...distribution,
    ...kit,
  },
  tabBar: {
    list: [
      { pagePath: 'pages/home/index' },
      { pagePath: 'pages/platform/index' },
      { pagePath: 'pages/my-carts/index' },
      { pagePath: 'pages/member-center/index' },
    ],
  },
  window: { backgroundColor: '#f4f4f4' },
  NavigationBar,
}
