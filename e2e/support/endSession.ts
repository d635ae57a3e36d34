import { endSession as forgetSession } from '../../sample-mall/member/members'
import type { Phone } from '../../scripts/phone'

/** The mall no longer knows the session in which the phone is logged in. */
export async function endSession({ page }: Phone) {
  forgetSession(await page.evaluate(() => JSON.parse(localStorage.getItem('secure/member')!).userSession))
}
