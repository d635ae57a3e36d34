import { rulePage } from '@/features/games/rulePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/scratch-card/pages/scratch-card-rule/index': { pageData?: string | null }
  }
}

export default rulePage({ shows: 'webPage', inset: 32 })
