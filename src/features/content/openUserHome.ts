import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

export const openUserHome = (memberId: Id) =>
  appRouter.navigateTo({ url: pageUrl('/subpackages/content/pages/user-home/index', { memberId }) })
