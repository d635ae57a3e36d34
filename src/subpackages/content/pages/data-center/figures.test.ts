import { DataIndex } from '@/services/content/creatorData'

import { formatNumber } from '../../components/creator/figureLines'
import { getMillionNum } from '../topic-activities-user-list/getMillionNum'
import { formatParticipants } from '../topic/formatParticipants'
import { ticksOf } from './chart/plot'
import { overviewTargets } from './metrics'

test.each([
  [null, '-', '-', '-人参与'],
  [0, '0', '0', '0人参与'],
  [9999, '9999', '9999', '9999人参与'],
  [10_000, '10000', '1.00 W', '1.0w人参与'],
  [10_001, '1w', '1.00 W', '1.0w人参与'],
  [56_789, '5w', '5.68 W', '5.6w人参与'],
])('%s is %s to a creator, %s in a ranking and %s on a topic', (count, ...written) => {
  expect([formatNumber(count), getMillionNum(count), formatParticipants(count)]).toEqual(written)
})

test('only a change above 0 points up, and none is rounded', () => {
  const overview = {
    likeChainRatio: 3.333,
    collectChainRatio: 0,
    commentChainRatio: -12.5,
    shareChainRatio: null,
  }
  const changes = overviewTargets(overview, DataIndex.Interact).map(
    ({ change }) => `${change?.ratioStatus} ${change?.ratio}`,
  )
  expect(changes).toEqual(['up 3.333%', 'down 0%', 'down 12.5%', 'down --', 'down --'])
})

test.each([
  [[], [0, 1]],
  [
    [0, 0],
    [0, 1],
  ],
  [
    [7, 842],
    [0, 500, 1000],
  ],
  [
    [-3, 4],
    [-4, -2, 0, 2, 4],
  ],
])('the axis for %j is %j', (values, ticks) => {
  expect(ticksOf(values)).toEqual(ticks)
})
