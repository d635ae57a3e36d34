import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  {
    address: '/subpackages/old-invite-reward/index?id=1&sid=1',
    endsOn: '/subpackages/invite-reward/pages/detail/index',
  },
]
