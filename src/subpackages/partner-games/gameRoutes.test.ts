import { readGameListRoute, readGameRoute } from './gameRoutes'

test('a scanned code stands for the whole address of a game, and gives no title', () => {
  expect(readGameRoute({ scene: 'm=139&s=2', gameId: '7', title: '庆典' })).toEqual({
    mobile: '139',
    subsiteId: '2',
    gameId: '',
    title: '',
  })
})

test.each([
  [{ subsiteId: '2', sid: '3' }, '2'],
  [{ sid: '3' }, '3'],
  [{ scene: 'sid=1', subsiteId: '2' }, '1'],
  [{ scene: 's=1' }, ''],
])('the list of games takes from %j the mall "%s"', (query, subsiteId) => {
  expect(readGameListRoute(query).subsiteId).toBe(subsiteId)
})
