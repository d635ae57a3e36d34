import type { Phone } from '../../scripts/phone'

/** Calls to that address reach the back end only once what this gives has been called. */
export async function holdBack({ page }: Phone, address: Parameters<Phone['page']['route']>[0]) {
  let release = () => {}
  const released = new Promise<void>((resolve) => (release = resolve))
  await page.route(address, (route) => released.then(() => route.fallback()))
  return release
}
