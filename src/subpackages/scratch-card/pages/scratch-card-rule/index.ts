import { rulePage } from '@/features/games/rulePage'

export default rulePage({
  shows: 'webPage',
  inset: 32,
  navigatorBar: { customOptions: { navigationBarBackgroundColor: '#fff' } },
})
