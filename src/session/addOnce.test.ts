import { AxiosError } from 'axios'

import { MEMBER_SAVE, type Member } from '@/store/slices/member'
import { dispatch } from '@/store/store'

import { addOnce } from './addOnce'

const logIn = (id: number) => dispatch({ type: MEMBER_SAVE, payload: { id } as Member })

test('what one member has sent is looked for when the same member sends it again, and not for another one', async () => {
  const entry = { content: '包装破了' }
  const find = jest.fn(async () => 'found')
  const send = jest.fn(async () => 'sent')
  logIn(1)
  await expect(addOnce(entry, () => Promise.reject(new AxiosError('Network Error')), find)).rejects.toThrow(
    'Network Error',
  )
  logIn(2)
  await expect(addOnce(entry, send, find)).resolves.toBe('sent')
  logIn(1)
  await expect(addOnce(entry, send, find)).resolves.toBe('found')
})
