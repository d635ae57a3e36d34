import { openApp, takeTroubles } from './support/openApp'

test('the app starts with its first page, and nothing complains', async () => {
  const phone = await openApp()
  expect(await phone.page.locator('#root').innerText()).not.toBe('')
  expect(takeTroubles()).toEqual([])
})
