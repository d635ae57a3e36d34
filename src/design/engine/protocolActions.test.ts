import type { ProtocolNode } from '@/store/slices/protocol'
import { dispatch, getState, store } from '@/store/store'

import { appendElement, removeElement, saveTree, updateElement } from './protocolActions'

const node = (key: string, props = {}): ProtocolNode => ({ type: 'text', key, props })
const tree = (...children: ProtocolNode[]): ProtocolNode => ({
  type: 'root',
  key: 'root',
  props: { children },
})

function freeze<Value>(value: Value): Value {
  if (typeof value === 'object' && value) Object.values(value).forEach(freeze)
  return Object.freeze(value)
}

const childrenOf = (path: string) => getState().protocol.entity[path]?.props?.children

beforeEach(() => {
  dispatch(saveTree('/a', freeze(tree(node('1', { size: 1, color: 'red' }), node('2'), node('2')))))
  dispatch(saveTree('/b', freeze(tree(node('b')))))
})

test.each([
  ['append', appendElement('/a', node('3')), ['1', '2', '2', '3']],
  ['remove', removeElement('/a', '2'), ['1']],
  ['update', updateElement('/a', '2', { size: 2 }), ['1', '2', '2']],
])('%s makes a new tree, and leaves those of other pages', (_, action, keys) => {
  const others = getState().protocol.entity['/b']
  dispatch(action)
  expect(childrenOf('/a')?.map(({ key }) => key)).toEqual(keys)
  expect(getState().protocol.entity['/b']).toBe(others)
})

test('an update is laid over the properties of the first node with the key', () => {
  dispatch(updateElement('/a', '1', { size: 2 }))
  dispatch(updateElement('/a', '2', { size: 3 }))
  expect(childrenOf('/a')).toEqual([node('1', { size: 2, color: 'red' }), node('2', { size: 3 }), node('2')])
})

test('without a tree, or without the node, nothing is told to the store', () => {
  const listener = jest.fn()
  const leave = store.subscribe(listener)
  dispatch(appendElement('/none', node('1')))
  dispatch(removeElement('/none', '1'))
  dispatch(updateElement('/none', '1', {}))
  dispatch(updateElement('/a', '9', {}))
  expect(listener).not.toHaveBeenCalled()
  leave()
})
