import type { Domain } from './mall'

export const memberGift: Domain = (mall) => {
  // Nobody is asked to register by a picture over the page.
  mall.get('/AFFILIATE-MARKETING/public/register_events', (context) => context.json(null))
}
