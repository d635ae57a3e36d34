import { getCurrentInstance } from '@/platform/navigation/router'

import { backEndAnswers } from '../testing/backEnd'
import { getNotesIds } from './note'

jest.mock('@/platform/navigation/router')

test.each([
  ['/pages/platform/index', 'PLATFORM'],
  ['/pages/home/index', 'SUBSITE'],
])('on %s a shelf asks for the notes of the %s', async (path, mode) => {
  jest.mocked(getCurrentInstance).mockReturnValue({ router: { path } } as never)
  const calls = backEndAnswers([])
  await getNotesIds('3,4')
  expect(calls.map(({ line }) => line)).toEqual([`GET /SHOW/front/notes/ids?ids=3,4&mode=${mode}`])
})
