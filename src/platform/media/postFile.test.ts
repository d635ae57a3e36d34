import { silenceServer } from '../testing/silentServer'
import { postFile, UPLOAD_TIMED_OUT } from './postFile'

test('an upload that the phone would end as if there were no network tells the member that it was too slow', async () => {
  jest.useFakeTimers()
  silenceServer()
  const failure = postFile('https://files.example', {}, 'file:///a.mp4', 60_000).catch((error) => error)
  await jest.advanceTimersByTimeAsync(120_000)
  expect(await failure).toMatchObject({ errCode: UPLOAD_TIMED_OUT, message: '上传超时，请检查网络后重试' })
})
