import { openApp } from './openApp'

/** A member's phone with a page of another mall than the nearest, to which the member does not let it go back. */
export async function openInMall(subsiteId: number, route: string) {
  const phone = await openApp('/subpackages/my-points/index', { member: true })
  const { page } = phone
  await page.addLocatorHandler(page.getByText('发现更近的门店'), () =>
    page.getByText('取消', { exact: true }).last().tap(),
  )
  await Promise.all([
    page.waitForResponse(new RegExp(`point_rules_desc/subsite/${subsiteId}`)),
    phone.open(`/subpackages/my-points/index?subsiteId=${subsiteId}`),
  ])
  await phone.open(route)
  return phone
}
