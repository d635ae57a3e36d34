import type { Phone } from '../../scripts/phone'

/** Sets the phone's clock. By the times of the mall's answers, the app would notice that it is wrong. */
export async function setClock({ page }: Phone, time: number) {
  await page.route(/\/(api|front|public)\//, async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, headers: { ...response.headers(), date: '' } })
  })
  await page.clock.setSystemTime(time)
}
