import { isFormComplete, readCustomForm, writeExtension } from './customForm'

const fields = readCustomForm('[{"type":"INPUT","id":7},{"type":"CHECKBOX"}]')

test('blanks and an empty choice are no answers', () => {
  expect(isFormComplete(fields, { 0: '  ', 1: ['甲'] })).toBe(false)
  expect(isFormComplete(fields, { 0: '乙', 1: [] })).toBe(false)
  expect(isFormComplete(fields, { 0: '乙', 1: ['甲'] })).toBe(true)
})

test('fields go back whole with their answers, and a broken form sends nothing', () => {
  expect(JSON.parse(writeExtension(fields, { 0: ' 乙' })!)[0]).toEqual({ type: 'INPUT', id: 7, value: ' 乙' })
  expect(writeExtension(readCustomForm('[{'), {})).toBeUndefined()
})
