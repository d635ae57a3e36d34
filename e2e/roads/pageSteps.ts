import type { Phone } from '../../scripts/phone'

/** Gives a page that is still loading a quarter of a minute to meet the expectation. */
export async function eventually({ page }: Phone, expectation: () => Promise<void>) {
  for (let tries = 0; tries < 75; tries++) {
    try {
      return await expectation()
    } catch {
      await page.waitForTimeout(200)
    }
  }
  await expectation()
}

/** However the words are spread over rows and cells. */
export const expectToRead = (phone: Phone, words: RegExp) =>
  eventually(phone, async () => {
    const text = await phone.page.locator('#root').innerText()
    expect(text.replace(/\s+/g, ' ')).toMatch(words)
  })

export async function closePopup({ page }: Phone, name: string) {
  const popup = page.getByRole('dialog', { name })
  await popup.getByRole('button', { name: '关闭' }).last().tap()
  await popup.waitFor({ state: 'detached' })
}
