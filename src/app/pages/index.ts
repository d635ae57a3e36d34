import { NavigationBar } from '@/page-shell/NavigationBar'
import type { AppConfig } from '@/platform/navigation/pageTable'

import { campaigns } from './campaigns'
import { content } from './content'
import { goods } from './goods'
import { kit } from './kit'
import { mall } from './mall'
import { member } from './member'
import { points } from './points'

/** Every page, by subject: its route, how it is framed, and its file, which loads when the page first opens. */
export const appConfig: AppConfig = {
  pages: {
    // The first page of all is the home page.
    ...mall,
    ...member,
    ...goods,
    ...content,
    ...points,
    ...campaigns,
    ...kit,
  },
  tabBar: {
    list: [
      { pagePath: 'pages/home/index' },
      { pagePath: 'pages/platform/index' },
      { pagePath: 'pages/member-center/index' },
    ],
  },
  window: { backgroundColor: '#f4f4f4' },
  NavigationBar,
}
