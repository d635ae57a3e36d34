import { Linking } from 'react-native'

import { getState } from '@/store/store'

import { followLaunchLink } from './followLinks'

jest.mock('@/platform/navigation/appRouter')

test.each([
  ['wins over the query', encodeURIComponent('{"a":"2"}'), { a: '2', b: '3' }],
  ['is left out when nobody can read it', '%7Bbroken%', { a: '1', b: '3' }],
])('what another app hands over %s', async (_, extraData, query) => {
  jest
    .mocked(Linking.getInitialURL)
    .mockResolvedValue(`ovri://pages/home/index?a=1&b=3&extraData=${extraData}`)
  await followLaunchLink()
  expect(JSON.stringify(getState().globalData)).toContain(JSON.stringify({ query }))
})
