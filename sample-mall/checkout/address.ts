import { memberOf } from '../member/members'
import { type Domain, refuse } from '../wire'

interface Address {
  id: number
  member_id: number
  name: string
  mobile: string
  address: string
  region: { id: number; name: string }[]
  is_default: boolean
  usable: boolean
  address_tag?: string
}

const regions = [
  [
    { id: 330000, name: '浙江省' },
    { id: 330100, name: '杭州市' },
    { id: 330106, name: '西湖区' },
  ],
  [
    { id: 320000, name: '江苏省' },
    { id: 320500, name: '苏州市' },
    { id: 320508, name: '姑苏区' },
  ],
]

let addresses: Address[] = [
  {
    id: 1,
    member_id: 1,
    name: '林夏',
    mobile: '13800000001',
    address: '文三路 128 号 6 幢 502 室',
    region: regions[0]!,
    is_default: true,
    usable: true,
    address_tag: '家',
  },
]

export const address: Domain = (mall) => {
  mall.get('/MEMBER-CENTER/addresses/mine', (context) => {
    const member = memberOf(context)
    return context.json(addresses.filter((entry) => entry.member_id === member.id))
  })

  mall.post('/MEMBER-CENTER/addresses', async (context) => {
    const member = memberOf(context)
    const body = await context.req.json()
    const region =
      regions.find((path) => path.at(-1)?.id === body.region_id) ?? refuse(15001, '请选择所在地区')
    const entry: Address = {
      id: Math.max(0, ...addresses.map(({ id }) => id)) + 1,
      member_id: member.id,
      name: body.recipient,
      mobile: body.mobile,
      address: body.address,
      region,
      is_default: !!body.defaulted,
      usable: true,
      address_tag: body.address_tag,
    }
    addresses = [...addresses.map((old) => (entry.is_default ? { ...old, is_default: false } : old)), entry]
    return context.json(entry, 201)
  })

  mall.delete('/MEMBER-CENTER/addresses/:id', (context) => {
    const member = memberOf(context)
    const entry = addresses.find(({ id }) => id === Number(context.req.param('id')))
    if (entry?.member_id !== member.id) refuse(15002, '地址不存在', 404)
    addresses = addresses.filter((other) => other !== entry)
    return context.body(null, 204)
  })
}
