import { del, get, post, put } from '../client'

/** Never called: the compiler refuses this file once it lets a call leave out what its path names. */
export const refusedCalls = [
  // @ts-expect-error no parameters
  () => get('/orders/{id}'),
  // @ts-expect-error another name
  () => del('/orders/{id}', { orderId: 1 }),
  // @ts-expect-error one of two
  () => put('/orders/{id}/items/{itemId}', {}, { id: 1 }),
  // @ts-expect-error only in the body
  () => post('/orders/{id}', { id: 1 }),
  // @ts-expect-error perhaps no value
  (id?: number) => get('/orders/{id}', { id }),
]
