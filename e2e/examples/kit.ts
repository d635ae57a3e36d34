import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  '/subpackages/kit/index',
  ...['pictures', 'pages', 'shaky', 'long', 'notes', 'sticky'].map(
    (show) => `/subpackages/kit/lists/index?show=${show}`,
  ),
  '/subpackages/kit/overlays/index',
  '/subpackages/kit/media/index',
  '/subpackages/kit/feed/index',
  '/subpackages/kit/cards/index',
  '/subpackages/kit/selector/index',
  '/subpackages/kit/long-page/index',
  '/subpackages/kit/remote/index',
]
