import { whatCame } from './whatCame'

jest.mock('@/services/errorReporter')

const lost = () => Promise.reject(new Error('offline'))

test('a list of separate answers goes without those that failed, and fails when none came', async () => {
  await expect(whatCame([lost(), Promise.resolve('a')])).resolves.toEqual(['a'])
  await expect(whatCame([lost(), lost()])).rejects.toThrow('offline')
  await expect(whatCame([])).resolves.toEqual([])
})
