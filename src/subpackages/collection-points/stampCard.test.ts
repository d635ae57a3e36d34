import { getPageConfig, getPoints, limitsText } from './stampCard'

test.each([
  [3, 7, ['xxx.......']],
  [12, null, ['xxxxxxxxxx', 'xx........']],
  [10, undefined, ['xxxxxxxxxx']],
  [null, null, ['..........']],
  [4, 1, ['xxxx.']],
  [0, 0, []],
])('%s stamps, %s short', (totalCount, shortCount, pages) => {
  const drawn = getPoints({ totalCount, shortCount }).map((slots) =>
    slots.map((slot) => (slot ? 'x' : '.')).join(''),
  )
  expect(drawn).toEqual(pages)
})

test.each([
  [{ limitEveryDay: 2, limit: null }, '每人每天可集2点'],
  [{ limitEveryDay: 2, limit: 10 }, '每人每天可集2点，活动期间可集10点'],
  [null, ''],
])('the limits %j', (collectionRule, text) => expect(limitsText({ collectionRule })).toBe(text))

test('the configuration chooses a set of pictures, and what it lacks is as without one', () => {
  const pictures = { defalutCollectedPicture: { path: 'usual' }, customCollectedPicture: { path: 'own' } }
  const ofType = (type: string) =>
    getPageConfig(JSON.stringify({ collectedPointsPicture: { type, ...pictures } }))
  expect(ofType('DEFALULT')).toEqual({ ...getPageConfig(null), collectedPicture: 'usual' })
  expect(ofType('CUSTOM').collectedPicture).toBe('own')
  expect(getPageConfig('{broken')).toEqual(getPageConfig(null))
})
