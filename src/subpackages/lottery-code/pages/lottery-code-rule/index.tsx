import { rulePage } from '@/features/games/rulePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/lottery-code/pages/lottery-code-rule/index': { pageData?: string | null }
  }
}

export default rulePage({ shows: 'text' })
