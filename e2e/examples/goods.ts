import { goodsIdOf } from '../../sample-mall/goods/records/goods'
import { productIds } from '../../sample-mall/goods/records/productIds'
import { groupIds } from '../../sample-mall/promotions/records/groupBuying'
import type { Examples } from '../../scripts/pages/example'

const productPage = '/subpackages/product-detail/index'
const product = (id: number) => `${productPage}?productId=${id}&goodsId=${goodsIdOf(id)}`

const productExamples: Examples = [
  product(productIds.colourAndSize),
  { address: product(productIds.colourAndSize), steps: [{ tap: '加入购物车' }] },
  { address: product(productIds.estimatePrice), steps: [{ tap: '分享' }] },
  `${product(productIds.twoOpenGroups)}&groupBuyingId=${groupIds.open}`,
  `${product(productIds.twoOpenGroups)}&gb=${groupIds.full}`,
  { address: product(productIds.twelveOpenGroups), steps: [{ tap: '查看全部' }] },
  `${productPage}?goodsId=${goodsIdOf(productIds.combined)}`,
  `${productPage}?productId=${productIds.otherMall}`,
  ...[
    productIds.weighed,
    productIds.soldOut,
    productIds.notYetOnSale,
    productIds.flashRunning,
    productIds.presaleReserving,
    productIds.presaleFullPayment,
    productIds.bargainRunning,
    productIds.coupon,
    productIds.couponPackage,
    productIds.couponGroup,
    productIds.thin,
    productIds.long,
  ].map(product),
]

const results = (query: Record<string, string>) =>
  `/subpackages/search-result/index?${String(new URLSearchParams(query)).replaceAll('+', '%20')}`
const fixedPrice = (promotionRuleId: string) => results({ promotionRuleId, rewardType: '11' })

const types = { merchant: '品牌', goods: '商品', topics: '话题', notes: '笔记', member: '用户' }
const searchOption = JSON.stringify(Object.entries(types).map(([key, value]) => ({ key, value })))
const resultsOf = (searchType: string, keyword: string) =>
  `/subpackages/search-result-dimension/index?${new URLSearchParams({ keyword, searchType, searchOption })}`

const searchExamples: Examples = [
  '/subpackages/category/index',
  { address: '/subpackages/category/index', steps: [{ tap: '今日好价' }] },
  '/subpackages/search-dimension/index',
  results({ virtualCategoryIds: '902', categoryName: '今日好价' }),
  { address: results({ keyword: '澜屿咖啡' }), steps: [{ tap: '专柜' }] },
  {
    address: results({ categoryIds: '11', categoryName: '咖啡茶饮' }),
    steps: [{ tap: '筛选' }, { tap: '品牌' }],
  },
  results({ keyword: '没有这件商品' }),
  results({ couponRuleId: '301' }),
  results({ promotionRuleId: '445', tag: '满减', promotionRuleName: 'NOVA 满 300 减 50' }),
  ...['451', '452', '453', '454'].map(fixedPrice),
  resultsOf('goods', '咖啡'),
  resultsOf('merchant', '咖啡'),
  resultsOf('notes', '咖啡'),
  resultsOf('topics', ''),
  resultsOf('member', ''),
]

export const examples: Examples = [
  ...productExamples,
  ...searchExamples,
  '/subpackages/product-comment/pages/list/index?productId=1001',
  '/subpackages/product-comment/pages/list/index?productId=1098',
  {
    address: '/subpackages/product-comment/pages/detail/index?id=8001',
    from: '/subpackages/product-comment/pages/list/index?productId=1001',
    steps: [{ tap: '面料很舒服，颜色和图片一样正，已经回购第二件了。' }],
  },
  '/subpackages/product-comment/pages/publish/index?id=5090',
  '/subpackages/product-comment/pages/publish/index?id=5101',
]
