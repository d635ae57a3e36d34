import { openApp } from './openApp'

/** A member's phone with a page of another mall than the first. */
export async function openInMall(subsiteId: number, route: string) {
  const phone = await openApp('/subpackages/my-points/index', { member: true })
  const { page } = phone
  await Promise.all([
    page.waitForResponse(new RegExp(`point_rules_desc/subsite/${subsiteId}`)),
    phone.open(`/subpackages/my-points/index?subsiteId=${subsiteId}`),
  ])
  await phone.open(route)
  return phone
}
