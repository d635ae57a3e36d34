import { AxiosError } from 'axios'

import { untilAnswered } from './serverOutage'

test('a question that gets no answer is given up, and the back end is asked anew', async () => {
  jest.useFakeTimers()
  jest
    .spyOn(global, 'fetch')
    .mockImplementationOnce(
      (_, init) =>
        new Promise((_answer, reject) => init?.signal?.addEventListener('abort', () => reject(new Error()))),
    )
    .mockResolvedValue(new Response())
  const ask = jest.fn().mockRejectedValueOnce(new AxiosError('Network Error')).mockResolvedValue('malls')
  const answer = untilAnswered(ask)
  await jest.advanceTimersByTimeAsync(15_000)
  await expect(Promise.race([answer, undefined])).resolves.toBe('malls')
})
