import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  '/subpackages/live-list/index',
  '/subpackages/topic/index?id=260',
  { address: '/subpackages/topic/index?id=260', steps: [{ tap: '品牌' }, { tap: 'L2' }] },
  '/subpackages/topic/index?id=261',
  '/subpackages/topic/index?id=262',
]
