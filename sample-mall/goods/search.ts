import { brandNames } from '../mall/pages/brands'
import type { Domain } from '../wire'

const goods = ['手冲耶加雪菲', '郁金香花束', '白茶香薰', '缓震跑鞋', '黄油可颂', '轻薄风衣', '碎花连衣裙']
const topics = ['春日焕新季', '咖啡地图', '城市周末', '小小世界']

/** What members can be led to while they type, by the last but one word of the call. */
const subjects = { merchants: brandNames, goods, topics, notes: topics, members: ['林夏', '顾北', '苏小满'] }

export const search: Domain = (mall) => {
  for (const [subject, names] of Object.entries(subjects)) {
    mall.get(`/NUBRA-SEARCH/public/${subject}/keyword_recommendations`, (context) => {
      const keyword = context.req.query('keyword') ?? ''
      return context.json(
        names.flatMap((name, index) => (name.includes(keyword) ? [{ id: index + 1, name }] : [])),
      )
    })
  }

  mall.get('/NUBRA-SEARCH/public/recent_activities', (context) =>
    context.json(topics.slice(0, 2).map((name, index) => ({ id: 101 + index, name }))),
  )
  mall.get('/NUBRA-SEARCH/public/hot_products', (context) =>
    context.json(goods.slice(0, 3).map((name, index) => ({ id: index + 1, name }))),
  )
}
