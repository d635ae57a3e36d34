import { getFormFault } from './getFormFault'
import { getParentId, initRegions, isComplete, withRegion } from './regionPath'

const regions = [
  { id: 33, name: '浙江省' },
  { id: 3301, name: '杭州市' },
  { id: 330106, name: '西湖区' },
]
const form = { name: '林 夏', mobile: '13800000001', regions, address: '文三路（东）1-2#' }

test.each([
  [{}, undefined],
  [{ name: '', mobile: '', address: '' }, '请填写收货人姓名'],
  [{ name: '林'.repeat(10), address: ` ${'路'.repeat(50)} ` }, undefined],
  [{ name: `${'林'.repeat(9)}😀` }, '收货人姓名不能超过10个字'],
  [{ name: '阿·林' }, '收货人姓名不能包含特殊字符'],
  [{ mobile: '', regions: [] }, '请填写手机号'],
  [{ mobile: '12800000001' }, '手机号格式不正确'],
  [{ regions: [], address: '' }, '请选择所在的省市区'],
  [{ address: '  ' }, '请输入详细地址'],
  [{ address: '路'.repeat(51) }, '详细地址不能超过50个字'],
  [{ address: '文三路，1号' }, '详细地址不能包含特殊字符'],
])('the first fault of %j', (change, fault) => expect(getFormFault({ ...form, ...change })).toBe(fault))

test('a stored path offers the siblings of its end, and one of them takes its place', () => {
  const path = initRegions(regions)
  expect([isComplete(path), getParentId(path)]).toEqual([true, 3301])
  const deeper = withRegion(path, { id: 330108, name: '滨江区', hasChild: true })
  expect(deeper.map(({ id }) => id)).toEqual([33, 3301, 330108])
  expect([isComplete(deeper), getParentId(deeper)]).toEqual([false, 330108])
})

test('a first-level region without sub-regions is a whole path', () => {
  const path = withRegion([], { id: 82, name: '澳门', hasChild: false })
  expect([isComplete(path), getParentId(path)]).toEqual([true, 0])
})
