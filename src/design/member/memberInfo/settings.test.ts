import { initHistoricalData, type MemberInfoSettings } from './settings'

const cardOf = (settings: MemberInfoSettings) => initHistoricalData(settings).card

test.each([
  [
    { mode: 'fixed' },
    {
      cardSize: 'small',
      style: { color: '#ffffff' },
      progress: { template: 1 },
      benefitPosition: 'rightBottom',
    },
  ],
  [
    { mode: 'card', template: 1 },
    { cardSize: 'small', style: { color: '#666666' }, progress: { template: 2 } },
  ],
  [
    { mode: 'card', template: 2, relegation: true },
    {
      cardSize: 'big',
      benefitPosition: 'leftBottom',
      qrcode: { position: 'rightBottom' },
      relegation: false,
    },
  ],
  [
    { mode: 'card', template: 3, relegation: true },
    {
      benefitPosition: 'rightBottom',
      qrcode: { position: 'rightTop' },
      relegation: true,
      progress: { template: 4 },
    },
  ],
  [
    { mode: 'card', template: 2, relegation: true, benefitPosition: 'rightTop', qrcode: { position: 'top' } },
    { benefitPosition: 'rightTop', qrcode: { position: 'top' }, relegation: true },
  ],
])('what the card %j leaves out follows from its template', (card, expected) => {
  const settings = { nickname: {}, card } as MemberInfoSettings
  const before = JSON.stringify(settings)
  expect(cardOf(settings)).toMatchObject(expected)
  expect(JSON.stringify(settings)).toBe(before)
})

test('an older design becomes a strip, and its card shows only where it was displayed', () => {
  const operator = { type: 'navigate', params: { target: 'memberCardLevelRights' } }
  const older = { style: { display: 'block' }, benefit: true, operator, progress: { enabled: true } }
  expect(cardOf({ card: older })).toMatchObject({
    enabled: true,
    mode: 'fixed',
    operator,
    progress: { enabled: true, type: 'line', style: { backgroundColor: '#007046' } },
  })
  expect(cardOf({ card: { ...older, style: {} } }).enabled).toBe(false)
  expect(cardOf({ card: older })).not.toHaveProperty('benefit')
})
