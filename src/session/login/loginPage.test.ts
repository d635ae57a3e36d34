import { appRouter } from '@/platform/navigation/appRouter'
import { getCurrentPages } from '@/platform/navigation/pageStack'
import { getLoginPathByTenant } from '@/store/tenant'

import { navigateToLoginByTenant } from './loginPage'

jest.mock('@/platform/navigation/appRouter')
jest.mock('@/platform/navigation/pageStack')

test('one login page is not laid over another', () => {
  const putOnTop = (path: string) => jest.mocked(getCurrentPages).mockReturnValue([{ path }] as never)
  putOnTop(getLoginPathByTenant())
  navigateToLoginByTenant()
  expect(appRouter.navigateTo).not.toHaveBeenCalled()

  putOnTop('/subpackages/my-profile/index')
  navigateToLoginByTenant()
  expect(appRouter.navigateTo).toHaveBeenCalledWith({ url: getLoginPathByTenant() })
})
