import { cardCollectionIds } from '../../sample-mall/campaigns/records/cardCollections'
import { invitationIds } from '../../sample-mall/campaigns/records/invitations'
import { lotteryCodeIds } from '../../sample-mall/campaigns/records/lotteryCodeActivities'
import { sharePageIds } from '../../sample-mall/campaigns/records/sharePages'
import { stampCardIds } from '../../sample-mall/campaigns/records/stampCards'
import type { Examples } from '../../scripts/pages/example'

const fair = '/subpackages/topic/index?id=285'
const lottery = '/subpackages/lottery-code/index'
const cards = '/subpackages/card-collection/index'
const invitation = '/subpackages/invite-reward/pages/detail/index'
const sharePage = '/subpackages/share-page/index'

export const examples: Examples = [
  ...Object.values(lotteryCodeIds).map((id) => `${lottery}?id=${id}`),
  { address: lottery, from: fair, steps: [{ tap: '抽奖助力' }] },
  {
    address: '/subpackages/lottery-code/pages/lottery-code-rule/index?pageData=%3Cp%3E100%25%3C%2Fp%3E',
    from: `${lottery}?id=${lotteryCodeIds.running}`,
    steps: [{ tap: '查看详情' }],
  },
  '/subpackages/lottery-code/pages/my-lotteries/index',
  ...Object.values(cardCollectionIds).map((id) => `${cards}?id=${id}`),
  { address: cards, from: fair, steps: [{ tap: '送你卡片' }] },
  ...Object.values(stampCardIds).map((id) => `/subpackages/collection-points/index?id=${id}`),
  `/subpackages/collection-points/pages/records/index?id=${stampCardIds.running}`,
  `/subpackages/collection-points/pages/records/index?id=${stampCardIds.short}`,
  `${invitation}?id=${invitationIds.running}`,
  `${invitation}?id=${invitationIds.otherMall}`,
  `${invitation}?scene=id%3D${invitationIds.soldOut}%26s%3D1`,
  { address: `${invitation}?id=${invitationIds.ended}`, steps: [{ tap: '立即邀请' }] },
  { address: invitation, from: fair, steps: [{ tap: '邀你入会' }], visitor: true },
  { address: `/subpackages/old-invite-reward/index?id=${invitationIds.running}&sid=1`, endsOn: invitation },
  ...Object.values(sharePageIds).map((id) => `${sharePage}?id=${id}`),
  { address: `${sharePage}?id=${sharePageIds.running}`, steps: [{ tap: '规则' }] },
]
