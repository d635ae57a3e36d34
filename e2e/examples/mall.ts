import { shelfTopics } from '../../sample-mall/mall/pages/topics/shelfTopics'
import { topics } from '../../sample-mall/mall/pages/topics/topics'
import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  '/pages/home/index',
  '/pages/platform/index',
  ...topics.map(({ id }) => `/subpackages/topic/index?id=${id}`),
  ...shelfTopics.map(({ id }) => `/subpackages/topic/index?id=${id}`),
  '/subpackages/topic/index?id=105',
  '/subpackages/topic/index?id=106',
  '/subpackages/topic/index?id=140',
  '/subpackages/aggregation/index?id=201',
  '/subpackages/store-selection/index?subSiteId=3',
  '/subpackages/store-selection/index',
  '/subpackages/no-network/index',
  `/subpackages/url-link-page/index?url=${encodeURIComponent('https://www.mall.example/about')}`,
]
