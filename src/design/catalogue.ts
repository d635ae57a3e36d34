import type { ComponentType } from 'react'

import Root from './basic/root/Root'
import StoreHeader from './mall/storeHeader/StoreHeader'

/** Every component that an operator can put on a page, by the type that the page's tree names. */
export const catalogue: Record<string, () => Promise<{ default: ComponentType<never> }>> = {
  // Every page has it.
  root: async () => ({ default: Root }),
  standardTabBar: () => import('./mall/standardTabBar/StandardTabBar'),
  drawerTabBar: () => import('./mall/drawerTabBar/DrawerTabBar'),

  // The first thing that members see of nearly every mall.
  storeHeader: async () => ({ default: StoreHeader }),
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
  creditAssets: () => import('./points/creditAssets/CreditAssets'),
  creditProductsList: () => import('./points/creditProductsList/CreditProductsList'),
  creditProducts: () => import('./points/creditProducts/CreditProducts'),
  mallActivity: () => import('./activities/mallActivity/MallActivity'),
  mallActivityList: () => import('./activities/mallActivityList/MallActivityList'),
  notification: () => import('./activities/notification/Notification'),
  electronicBill: () => import('./receipts/electronicBill/ElectronicBill'),
  livePlayerRoom: () => import('./content/livePlayerRoom/LivePlayerRoom'),

  merchantInfo: () => import('./merchants/merchantInfo/MerchantInfo'),
  merchantGuide: () => import('./merchants/merchantGuide/MerchantGuide'),
  merchantList: () => import('./merchants/merchantList/MerchantList'),
  merchantNotes: () => import('./content/merchantNotes/MerchantNotes'),
  contentCard: () => import('./content/contentCard/ContentCard'),
  carouselNotes: () => import('./content/carouselNotes/CarouselNotes'),
  categorizeCarousel: () => import('./content/carouselNotes/CategorizeCarousel'),
  recommendedNotesList: () => import('./content/recommendedNotesList/RecommendedNotesList'),

  products: () => import('./goods/products/Products'),
  virtualProducts: () => import('./goods/products/Products'),
  fullPayment: () => import('./goods/products/Products'),
  virtualCategoryProducts: () => import('./goods/products/VirtualCategoryProducts'),
  merchantProduct: () => import('./goods/merchantProduct/MerchantProduct'),
  merchShelf: () => import('./goods/merchShelf/MerchShelf'),
  flashSale: () => import('./promotions/flashSale/FlashSale'),
  bargainActivity: () => import('./promotions/bargainActivity/BargainActivity'),
  collage: () => import('./promotions/collage/Collage'),
  lotteryCodeList: () => import('./campaigns/lotteryCodeList/LotteryCodeList'),
  coupon: () => import('./coupons/coupon/Coupon'),

  memberInfo: () => import('./member/memberInfo/MemberInfo'),
  memberCard: () => import('./member/memberCard/MemberCard'),
  memberAssets: () => import('./member/memberAssets/MemberAssets'),
  memberService: () => import('./member/memberService/MemberService'),
  orderManagement: () => import('./orders/orderManagement/OrderManagement'),
  // It only says whether the orders show the favourites.
  MemberCollection: async () => ({ default: () => null }),
  memberQRCode: () => import('./member/memberQRCode/MemberQRCode'),
}
