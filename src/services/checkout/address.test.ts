import { backEndAnswers } from '../testing/backEnd'
import { getAddressesMine, putAddressById } from './address'

test('an address of the server becomes a whole consignee, with nothing else in it', async () => {
  backEndAnswers([
    { id: 7, name: '林夏', region: [{ id: 3, name: '杭州市' }], usable: true, addressTag: '家', secret: 1 },
  ])
  const { data } = await getAddressesMine()
  expect(data).toEqual([
    {
      id: 7,
      name: '林夏',
      mobile: '',
      address: '',
      isDefault: false,
      regions: [{ id: 3, name: '杭州市' }],
      valid: true,
      tag: '家',
    },
  ])
})

test('a changed address keeps its id out of the body', async () => {
  const calls = backEndAnswers()
  await putAddressById({ id: 7, recipient: '林夏' })
  expect(calls).toMatchObject([{ line: 'PUT /MEMBER-CENTER/addresses/7', body: { recipient: '林夏' } }])
})
