import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  { address: '/subpackages/old-my-points/index', endsOn: '/subpackages/my-points/index' },
]
