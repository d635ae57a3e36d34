import { getAddressesMine, putAddressById } from './address'
import { client } from './client'

const answer = (data: unknown) =>
  jest.fn(async (config) => ({ status: 200, statusText: '', headers: {}, config, data }))

afterEach(() => {
  client.defaults.adapter = undefined
})

test('an address of the server becomes a consignee, with nothing else in it', async () => {
  client.defaults.adapter = answer([
    { id: 7, name: '林夏', region: [{ id: 3, name: '杭州市' }], usable: true, addressTag: '家', secret: 1 },
  ])
  const { data } = await getAddressesMine()
  expect(data).toEqual([
    { id: 7, name: '林夏', regions: [{ id: 3, name: '杭州市' }], valid: true, tag: '家' },
  ])
})

test('a changed address keeps its id out of the body', async () => {
  const adapter = answer(null)
  client.defaults.adapter = adapter
  await putAddressById({ id: 7, recipient: '林夏' })
  expect(adapter.mock.calls[0]?.[0]).toMatchObject({
    params: { id: 7 },
    data: JSON.stringify({ recipient: '林夏' }),
  })
})
