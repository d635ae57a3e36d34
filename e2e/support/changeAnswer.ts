import type { Phone } from '../../scripts/phone'

/** The back end answers the calls to that address as ever, but for these fields. */
export const changeAnswer = ({ page }: Phone, address: string, change: object) =>
  page.route(address, async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, json: { ...(await response.json()), ...change } })
  })
