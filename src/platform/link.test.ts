import { Linking } from 'react-native'

import { openLink } from './link'

test.each([
  'itms-apps://store/id1',
  'market://details?id=1',
  'intent:#Intent;end',
  'tel:10086',
  'javascript:0',
])('a link to %s opens no other app', async (address) => {
  await expect(openLink(address)).rejects.toThrow('无法打开该链接')
  await openLink('https://mall.example/')
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).not.toContain(address)
})
