import type { Phone } from '../../scripts/phone'

type Address = Parameters<Phone['page']['route']>[0]

/** The back end refuses the calls to that address, in these words or in none. */
export const refuse = ({ page }: Phone, address: Address, message?: string, times?: number) =>
  page.route(
    address,
    (route) =>
      route.fulfill({
        status: 400,
        headers: { 'access-control-allow-origin': '*' },
        json: message ? { code: 400, message } : {},
      }),
    { times },
  )

/** It refuses the next one only. */
export const refuseOnce = (phone: Phone, address: Address, message?: string) =>
  refuse(phone, address, message, 1)
