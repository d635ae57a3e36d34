import type { Phone } from '../../scripts/phone'

/** The phone lies there until then, with the app open. */
export async function leaveAppUntil({ page }: Phone, time: number) {
  const turnScreen = (visibilityState: string) =>
    page.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, visibilityState)
  await turnScreen('hidden')
  await page.clock.setSystemTime(time)
  await turnScreen('visible')
}
