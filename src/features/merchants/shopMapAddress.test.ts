import { IndoorMapProviderType } from '@/common/enums/page'

import { shopMapAddress } from './shopMapAddress'

const mall = { id: 3, subsiteName: '澜枫' }
const qianMu = { ...mall, indoorMapProvider: IndoorMapProviderType.QianMu, mapUrl: 'https://map.example/3' }
const fengNiao = {
  ...mall,
  indoorMapProvider: IndoorMapProviderType.FengNiao,
  mapKey: 'k',
  mapId: 'i',
  mapAppName: 'a&b',
}
const web = 'https://web.example'

test.each([
  ['A1', qianMu, '', 'https://map.example/3?e=A1'],
  [
    'A1',
    fengNiao,
    web,
    `${web}/#/subpackages/fengmap/index?mapAppName=a%26b&mapId=i&mapKey=k&subsiteId=3&sid=A1`,
  ],
  [null, qianMu, web, undefined],
  ['A1', { ...qianMu, mapUrl: '' }, web, undefined],
  ['A1', { ...fengNiao, mapKey: undefined }, web, undefined],
  ['A1', fengNiao, '', undefined],
])('the map address, case %#', (sid, subsite, origin, address) => {
  expect(shopMapAddress(sid, subsite, origin)).toBe(address)
})
