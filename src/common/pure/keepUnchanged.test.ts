import { keepUnchanged } from './keepUnchanged'

test.each([
  [
    { a: 1, b: [{ c: 2 }] },
    { b: [{ c: 2 }], a: 1 },
  ],
  [[], []],
  [null, null],
])('%j stays the same object when %j comes', (before, next) => {
  expect(keepUnchanged(before, next)).toBe(before)
})

test.each([
  [{ a: 1 }, { a: 1, b: undefined }],
  [{ a: undefined }, { b: undefined }],
  [[1, 2], [1]],
  [[], {}],
  [{}, null],
  [undefined, { a: 1 }],
])('%j gives way to %j', (before, next) => {
  expect(keepUnchanged(before, next)).toStrictEqual(next)
  expect(keepUnchanged(before, next)).not.toBe(before)
})

test('only what has changed is new', () => {
  const before = { header: { title: 'a' }, blocks: [{ key: 1 }, { key: 2 }] }
  const kept = keepUnchanged(before, { header: { title: 'a' }, blocks: [{ key: 1 }, { key: 3 }] })
  expect(kept).toEqual({ header: { title: 'a' }, blocks: [{ key: 1 }, { key: 3 }] })
  expect(kept.header).toBe(before.header)
  expect(kept.blocks[0]).toBe(before.blocks[0])
})
