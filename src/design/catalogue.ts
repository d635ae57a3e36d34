import type { ComponentType } from 'react'

import Root from './basic/root/Root'

/** Every component that an operator can put on a page, by the type that the page's tree names. */
export const catalogue: Record<string, () => Promise<{ default: ComponentType<never> }>> = {
  // Every page has it.
  root: async () => ({ default: Root }),
  standardTabBar: () => import('./mall/standardTabBar/StandardTabBar'),
  drawerTabBar: () => import('./mall/drawerTabBar/DrawerTabBar'),

  storeHeader: () => import('./mall/storeHeader/StoreHeader'),
  storeAddress: () => import('./mall/storeAddress/StoreAddress'),
  search: () => import('./goods/search/Search'),
  searchPage: () => import('./goods/searchPage/SearchPage'),
  text: () => import('./basic/text/Text'),
  video: () => import('./basic/video/Video'),
  divider: () => import('./basic/divider/Divider'),
  navigator: () => import('./basic/navigator/Navigator'),
  showcase: () => import('./basic/showcase/ShowCase'),
  imageAd: () => import('./basic/imageAd/ImageAd'),
  memberAd: () => import('./member/memberAd/MemberAd'),
  imageMap: () => import('./basic/imageMap/ImageMap'),
  brandWall: () => import('./merchants/brandWall/BrandWall'),
  popularizeCube: () => import('./basic/popularizeCube/PopularizeCube'),
  categories: () => import('./goods/categories/Categories'),
  carouselImageMap: () => import('./basic/carouselImageMap/CarouselImageMap'),
  creditProducts: () => import('./points/creditProducts/CreditProducts'),
  livePlayerRoom: () => import('./content/livePlayerRoom/LivePlayerRoom'),

  memberInfo: () => import('./member/memberInfo/MemberInfo'),
  memberCard: () => import('./member/memberCard/MemberCard'),
  memberAssets: () => import('./member/memberAssets/MemberAssets'),
  memberService: () => import('./member/memberService/MemberService'),
  orderManagement: () => import('./orders/orderManagement/OrderManagement'),
  // It only says whether the orders show the favourites.
  MemberCollection: async () => ({ default: () => null }),
  memberQRCode: () => import('./member/memberQRCode/MemberQRCode'),
}
