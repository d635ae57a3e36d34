import type { Phone } from '../../scripts/phone'
import { eventually } from './pageSteps'

/** An entry of the member centre, whose label ends in its count unless that is none. */
export const countedEntry = ({ page }: Phone, name: string) =>
  page.getByRole('link', { name: new RegExp(`^${name}( [\\d.]+)?$`) })

async function readShownCounts(phone: Phone) {
  const read = async (name: string) =>
    Number((await countedEntry(phone, name).getAttribute('aria-label'))?.split(' ')[1] ?? 0)
  return {
    points: await read('全部积分'),
    coupons: await read('优惠券'),
    toShip: await read('待发货'),
    toReceive: await read('待收货'),
    toReview: await read('待评价'),
  }
}

type Counts = Awaited<ReturnType<typeof readShownCounts>>

/** Of a member who has points: until they show, the mall has not answered. */
export async function readCounts(phone: Phone) {
  await phone.page.getByRole('link', { name: /^全部积分 [1-9]/ }).waitFor()
  await phone.settle()
  return readShownCounts(phone)
}

export const expectCounts = (phone: Phone, counts: Partial<Counts>) =>
  eventually(phone, async () => expect(await readShownCounts(phone)).toMatchObject(counts))
