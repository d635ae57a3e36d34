import type { Examples } from '../../scripts/pages/example'

const centre = '/subpackages/message-center/index'
const notifications = (type: string) =>
  `/subpackages/message-center/pages/notification-list/index?messageType=${type}`
const game = (page: string) => `/subpackages/partner-games/pages/${page}/index`
const feedback = (id: number) => `/subpackages/feedback/pages/detail/index?id=${id}`

export const examples: Examples = [
  centre,
  { address: centre, steps: [{ tap: '评论' }] },
  // A tap on a row that leads nowhere waits for the list, which comes late.
  { address: centre, steps: [{ tap: '赞/收藏' }, { tap: '赞了你的笔记' }] },
  { address: centre, steps: [{ tap: '粉丝' }, { tap: '开始关注了你' }] },
  { address: notifications('MARKETING'), steps: [{ tap: '会员日双倍积分' }] },
  ...['ACTIVATION', 'COMMENT'].map(notifications),
  '/subpackages/message-center/pages/client-web-view/index',
  '/subpackages/about/index',
  `${game('anniversary')}?scene=${encodeURIComponent('m=13800000002&s=1&g=7')}`,
  `${game('game-detail')}?gameId=7`,
  game('game-list'),
  '/subpackages/feedback/index',
  '/subpackages/feedback/pages/feedback-add/index',
  ...[1, 7].map(feedback),
  '/subpackages/help/index',
  '/subpackages/help/pages/detail/index?id=1&name=如何获得积分？',
]
