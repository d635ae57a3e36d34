import tenantFile from '../../tenant.json'
import { readSettings } from './readSettings'

test('what is left out is made from the rest', () => {
  const { tenant, pictureStore, contentHost } = readSettings({
    domain: 'https://mall.example',
    name: '澜枫',
    tenantId: 'tqrm',
    theme: 'vexa',
  })
  expect({ pictureStore, contentHost, universalLink: tenant.universalLink }).toEqual({
    pictureStore: 'https://mall.example/pictures',
    contentHost: 'https://mall.example/content',
    universalLink: 'https://mall.example/applink/',
  })
  expect(tenant).toMatchObject({ registeredModules: [], supportSensors: false, amapAppKey: undefined })
})

test('one message tells everything that is wrong', () => {
  const wrong = { ...tenantFile, domain: 'mall.example', theme: '', supportSensors: 'yes', amapAppKey: 'key' }
  expect(() => readSettings(wrong)).toThrow(
    'Please correct tenant.json: "domain" must be a web address like "https://mall.example"; "theme" must be a text; ' +
      '"amapAppKey" must be one key for "android" and one for "ios"; "supportSensors" must be true or false.',
  )
})
