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

test('the known hosts are those of every site that is named', () => {
  const { knownHosts } = readSettings({
    ...tenantFile,
    domain: 'https://Mall.example',
    web: 'https://web.example/h5/',
    gameUrl: 'https://games.example:8443/play',
    signingDomain: 'sign.example',
    partnerHosts: ['partner.example'],
  })
  const named = ['mall.example', 'web.example', 'games.example:8443', 'sign.example', 'partner.example']
  expect(new Set(knownHosts)).toEqual(new Set(named))
})

test('new scripts are fetched only where the phones can tell whose they are', () => {
  const file = { ...tenantFile, hotUpdateUrl: 'https://updates.example/manifest' }
  expect(() => readSettings(file)).toThrow('"hotUpdateCertificate" must be')
  expect(() => readSettings({ ...file, hotUpdateCertificate: 'certs/certificate.pem' })).not.toThrow()
})

test('one message tells everything that is wrong', () => {
  const wrong = {
    ...tenantFile,
    domain: 'mall.example',
    theme: 'blue',
    supportSensors: 'yes',
    amapAppKey: 'key',
    pushKey: '',
  }
  expect(() => readSettings(wrong)).toThrow(
    'Please correct tenant.json: "domain" must be a web address like "https://mall.example"; "theme" must be one of "vexa", ' +
      '"pkrw", "qv"; "amapAppKey" must be one key for "android" and one for "ios"; "supportSensors" must be true or ' +
      'false; "pushKey" is no setting.',
  )
})
