import { appRouter } from '@/platform/navigation/appRouter'

export const openProfileEditor = () =>
  appRouter.navigateTo({ url: '/subpackages/my-profile/pages/my-profile-editor/index' })
