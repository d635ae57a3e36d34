import { getBargainActivityJhCode } from './bargain'
import { backEndAnswers } from './testing/backEnd'

test.each([
  [
    { id: 5, bid: 7, subsiteId: 2 },
    { id: 5, bid: 7, s: 2 },
  ],
  [{ id: 5, subsiteId: 0 }, { id: 5 }],
])('the code of %j holds only what is known', async (code, scene) => {
  const calls = backEndAnswers()
  await getBargainActivityJhCode(code)
  const { searchParams } = new URL(calls[0]!.line.slice('GET '.length), 'https://mall.example')
  expect(JSON.parse(searchParams.get('scene') ?? '')).toEqual(scene)
})
