import { backEndAnswers } from '../testing/backEnd'
import { getCatalogs, getCategories, getCategoryTemplate } from './catalog'

test('the catalogue starts at its root, and its style is a number', async () => {
  const calls = backEndAnswers('2')
  await getCategories()
  expect(calls[0]?.line).toBe('GET /api/catalogs?id=1')
  expect((await getCategoryTemplate()).data).toBe(2)
})

test('a category names the one above it, unless it stands at the top', async () => {
  backEndAnswers([{ id: 1, parentId: 0, subNavigations: [{ id: 2, parentId: 12, nameEn: 'Books' }] }])
  const { data } = await getCatalogs({ id: 1, depth: 2 })
  expect(data).toMatchObject([{ id: 1, children: [{ id: 2, parent: '12', name_en: 'Books' }] }])
  expect(data?.[0]?.parent).toBeUndefined()
})
