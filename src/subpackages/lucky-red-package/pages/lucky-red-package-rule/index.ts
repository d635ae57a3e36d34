import { rulePage } from '@/features/games/rulePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/lucky-red-package/pages/lucky-red-package-rule/index': { pageData?: string | null }
  }
}

export default rulePage({
  shows: 'text',
  inset: 32,
  navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
})
