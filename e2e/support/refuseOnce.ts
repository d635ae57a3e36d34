import type { Phone } from '../../scripts/phone'

type Address = Parameters<Phone['page']['route']>[0]

/** The back end refuses the next call to that address, in these words or in none. */
export const refuseOnce = ({ page }: Phone, address: Address, message?: string) =>
  page.route(
    address,
    (route) =>
      route.fulfill({
        status: 400,
        headers: { 'access-control-allow-origin': '*' },
        json: message ? { code: 400, message } : {},
      }),
    { times: 1 },
  )
