import { virtualCategoryIds } from '../../goods/records/virtualCategories'
import { block, pageDocument } from './designer/document'
import { links } from './parts/links'
import { margins } from './parts/margins'
import { banner } from './parts/pictured'
import { sectionTitle } from './parts/sectionTitle'
import { chosen, shelfLook } from './parts/shelves'

/** Where a search begins. */
export const searchPage = () =>
  pageDocument({
    background: '#ffffff',
    blocks: [
      block('searchPage', {
        mode: 0,
        entities: [
          { key: 'merchant', name: '品牌', active: true },
          { key: 'goods', name: '商品', active: true },
          { key: 'topics', name: '话题', active: true },
          { key: 'notes', name: '笔记', active: true },
          { key: 'member', name: '用户', active: true },
        ],
        controller: { hot: { name: '大家都在搜' }, daily: { name: '常用功能', tag: 2 } },
        commonlyUsedNavigate: [links.checkIn, links.levelRights, links.birthday, links.live].map(
          ({ name, operator }) => ({ title: name, operator }),
        ),
      }),
      block('categories', {
        title: '按心情逛',
        layout: 'five',
        entities: [links.spring, links.coffee, links.family, links.weekend, links.allMalls],
        style: { backgroundColor: '#ffffff', ...margins },
      }),
      block('imageAd', {
        mode: 3,
        style: { ...margins, paddingTop: 32, paddingBottom: 0 },
        entities: [
          banner(
            { title: '春日焕新季', line: '把春天带回家', things: '💐🧴🕯️', room: 'peach' },
            links.spring.operator,
            { width: 686, height: 300 },
          ),
        ],
      }),
      sectionTitle('超值卡券'),
      block('virtualCategoryProducts', {
        ...shelfLook,
        layout: 3,
        style: { ...margins, paddingBottom: 48 },
        entities: chosen([virtualCategoryIds.coupons]),
      }),
    ],
  })
