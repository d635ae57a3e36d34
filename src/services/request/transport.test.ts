import { silenceServer } from '@/platform/testing/silentServer'

test('a call that the phone would end as if there were no network ends as too slow', async () => {
  jest.useFakeTimers()
  silenceServer()
  const { default: axios } = await import('axios')
  const { xhrAdapter } = await import('./transport')
  const client = axios.create({ adapter: xhrAdapter, timeout: 30_000 })
  const failure = client.post('https://mall.example/orders').catch((error) => error)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await failure).toMatchObject({ message: 'timeout of 30000ms exceeded', code: 'ECONNABORTED' })
})
