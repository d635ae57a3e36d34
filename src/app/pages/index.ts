import { NavigationBar } from '@/page-shell/NavigationBar'
import type { AppConfig } from '@/platform/navigation/pageTable'

import { campaigns } from './campaigns'
import { checkout } from './checkout'
import { content } from './content'
import { goods } from './goods'
import { kit } from './kit'
import { mall } from './mall'
import { member } from './member'
import { orders } from './orders'
import { payment } from './payment'
import { points } from './points'

/** Every page, by subject: its route, how it is framed, and its file, which loads when the page first opens. */
export const appConfig: AppConfig = {
  pages: {
    // The first page of all is the home page.
    ...mall,
    ...member,
    ...goods,
    ...checkout,
    ...orders,
    ...content,
    ...payment,
    ...points,
    ...campaigns,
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
