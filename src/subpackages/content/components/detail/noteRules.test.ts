import type { NoteDetail } from '@/services/content/note'

import { formatFigure, obstacleTo } from './noteRules'

test.each([
  [1000, '1000'],
  [1001, '1k'],
  [1999, '1.9k'],
  [12345, '12.3k'],
])('a count of %d reads %s', (count, text) => expect(formatFigure(count)).toBe(text))

test.each([
  ['WAIT', 7, undefined],
  ['WAIT', 8, '审核中'],
  ['FAIL', undefined, '审核中'],
  ['SUCCESS', undefined, undefined],
])('a note of member 7 whose review says %s, before member %s: %s', (auditStatus, viewerId, obstacle) => {
  const note = { auditStatus, memberInfo: { memberId: '7' } } as NoteDetail
  expect(obstacleTo(note, viewerId)?.match('审核中')?.[0]).toBe(obstacle)
})

test('a visitor is not the author of a note that names none', () =>
  expect(obstacleTo({ auditStatus: 'WAIT' } as NoteDetail)).toContain('审核中'))
