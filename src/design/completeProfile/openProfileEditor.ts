import { appRouter } from '@/platform/appRouter'

export const openProfileEditor = () =>
  appRouter.navigateTo({ url: '/subpackages/my-profile/pages/my-profile-editor/index' })
