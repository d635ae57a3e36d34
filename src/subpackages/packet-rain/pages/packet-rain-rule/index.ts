import { rulePage } from '@/features/games/rulePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/packet-rain/pages/packet-rain-rule/index': { pageData?: string | null }
  }
}

export default rulePage({ shows: 'text', inset: 32 })
