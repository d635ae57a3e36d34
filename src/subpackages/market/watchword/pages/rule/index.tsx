import { rulePage } from '@/features/games/rulePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/market/watchword/pages/rule/index': { pageData?: string | null }
  }
}

export default rulePage({ shows: 'text', inset: 20 })
