import { backEndAnswers } from '../testing/backEnd'
import { getCardCollections, getCardCollectionShareCode } from './cardCollection'

test('what is not known about a visit is in no header', async () => {
  const calls = backEndAnswers({})
  await getCardCollections(5)
  await getCardCollections(5, 'k7')
  await getCardCollectionShareCode(5)
  await getCardCollectionShareCode(5, 3)
  expect(calls.map(({ headers }) => ({ shareCode: 'none', subsiteId: 'none', ...headers }))).toMatchObject([
    { shareCode: 'none', subsiteId: 'none' },
    { shareCode: 'k7', subsiteId: 'none' },
    { shareCode: 'none', subsiteId: 'none' },
    { shareCode: 'none', subsiteId: '3' },
  ])
})
