import { client, get, inQuiet } from '@/services/client'

import { orNothing } from './orNothing'

jest.mock('@/services/errorReporter')

test('what a page can do without is asked for quietly, and may fail', async () => {
  const send = jest.spyOn(client, 'get').mockRejectedValue(new Error('Network Error'))
  expect(await orNothing(() => get('/extras'))).toBeUndefined()
  expect(send).toHaveBeenCalledWith('/extras', expect.objectContaining(inQuiet))
})
