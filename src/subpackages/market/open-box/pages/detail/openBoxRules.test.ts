import { pointOfferOf, progressOf } from './openBoxRules'

test.each([
  [[3, 5, 10], 4, { reachedCount: 1, currentIndex: 0, partialWidth: 60, shownCount: 4 }],
  [[3, 5, 12], 6, { reachedCount: 2, currentIndex: 1, partialWidth: 17, shownCount: 6 }],
  [[3, 5, 10], 12, { reachedCount: 3, currentIndex: 2, partialWidth: 0, shownCount: 10 }],
  [[3, 5], 0, { reachedCount: 0, currentIndex: -1, partialWidth: 0, shownCount: 0 }],
  [[3, 3, 5], 4, { reachedCount: 2, currentIndex: 0, partialWidth: 0, shownCount: 4 }],
])('steps at %j friends, of whom %i have helped', (thresholds, inviteCount, progress) => {
  const steps = thresholds.map((consumeValue) => ({ consumeValue, exchangeValue: 1 }))
  expect(progressOf(steps, inviteCount)).toEqual(progress)
})

test.each([
  [50, 1, 'checkIn', 'EXCHANGE'],
  [49, 1, 'checkIn', 'EARN_POINT'],
  [49, 1, 'none', 'UNDER_POINT'],
  [49, 1, null, 'UNDER_POINT'],
  [500, 0, 'checkIn', 'COMPLETED'],
  [undefined, 1, 'checkIn', undefined],
  [500, undefined, 'checkIn', undefined],
])(
  '%p points at a price of 50, %p left to buy, link %p: %p',
  (pointAmount, exchangesLeft, linkPath, offer) => {
    expect(pointOfferOf({ pointAmount, pointExchange: 50, exchangesLeft, linkPath })).toBe(offer)
  },
)
