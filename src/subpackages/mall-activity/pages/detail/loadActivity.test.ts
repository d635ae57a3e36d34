import { readActivityQuery } from './loadActivity'

test.each([
  [
    { id: '1', subsiteId: '2' },
    { activityId: '1', subsiteId: '2' },
  ],
  [
    { scene: 'c%3D802%26s%3D3', id: '1' },
    { activityId: '802', subsiteId: '3' },
  ],
  [{ scene: 'c=802', subsiteId: '2' }, { activityId: '802' }],
  [{ scene: 's=3', id: '1' }, { subsiteId: '3' }],
])('the address %j', (query, ids) => {
  expect(readActivityQuery(query)).toEqual(ids)
})
