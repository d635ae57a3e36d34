import type { ComponentType } from 'react'

import Root from './root/Root'

/** Every component that an operator can put on a page, by the type that the page's tree names. */
export const catalogue: Record<string, () => Promise<{ default: ComponentType<never> }>> = {
  // Every page has it.
  root: async () => ({ default: Root }),
  standardTabBar: () => import('./standardTabBar/StandardTabBar'),
  drawerTabBar: () => import('./drawerTabBar/DrawerTabBar'),

  storeHeader: () => import('./storeHeader/StoreHeader'),
  storeAddress: () => import('./storeAddress/StoreAddress'),
  search: () => import('./search/Search'),
  searchPage: () => import('./searchPage/SearchPage'),
  text: () => import('./text/Text'),
  video: () => import('./video/Video'),
  divider: () => import('./divider/Divider'),
  navigator: () => import('./navigator/Navigator'),
  showcase: () => import('./showcase/ShowCase'),
  imageAd: () => import('./imageAd/ImageAd'),
  memberAd: () => import('./memberAd/MemberAd'),
  imageMap: () => import('./imageMap/ImageMap'),
  brandWall: () => import('./brandWall/BrandWall'),
  popularizeCube: () => import('./popularizeCube/PopularizeCube'),
  categories: () => import('./categories/Categories'),
  carouselImageMap: () => import('./carouselImageMap/CarouselImageMap'),
  livePlayerRoom: () => import('./livePlayerRoom/LivePlayerRoom'),

  memberInfo: () => import('./memberInfo/MemberInfo'),
  memberCard: () => import('./memberCard/MemberCard'),
  memberAssets: () => import('./memberAssets/MemberAssets'),
  memberService: () => import('./memberService/MemberService'),
  orderManagement: () => import('./orderManagement/OrderManagement'),
  // It only says whether the orders show the favourites.
  MemberCollection: async () => ({ default: () => null }),
  memberQRCode: () => import('./memberQRCode/MemberQRCode'),
}
