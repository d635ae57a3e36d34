import { getFrontPageByType } from '@/services/mall/page'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, getState } from '@/store/store'

import { initCustomTabBar } from './tabBar'

jest.mock('@/services/mall/page')

const chooseMall = (id: number) => dispatch({ type: SUBSITE_SAVE, payload: { id, subsiteName: '' } })

test('a mall that is chosen while the tab bar loads gets its own', async () => {
  jest.mocked(getFrontPageByType).mockImplementation(async () => {
    const key = String(getState().subsite.entity?.id)
    return {
      data: { config: JSON.stringify({ body: { tabBar: { type: 'standardTabBar', key } } }) },
    } as never
  })
  chooseMall(1)
  const loading = dispatch(initCustomTabBar())
  chooseMall(2)
  await loading
  expect(getState().tabBar.entity?.key).toBe('2')
})
