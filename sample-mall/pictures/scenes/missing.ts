import type { Scenes } from '../drawing'
import { ground, nobody, nothing, standIn } from '../panels'

/** What stands where there is nothing to show. */
export const missing: Scenes = {
  'empty cart': () => nothing('🛒'),
  'empty invoice': () => nothing('🧾'),
  'icon parking invoice empty': () => nothing('🧾'),
  'empty coupon': () => nothing('🎟️'),
  'empty invite': () => nothing('💌'),
  'empty parking': () => nothing('🚗'),
  'empty search': () => nothing('🔍'),
  'empty service': () => nothing('🛎️'),
  'empty setting': () => nothing('⚙️'),
  'icon empty goods': () => nothing('🛍️'),
  'icon empty topic': () => nothing('💬'),
  'iocn empty adress': () => nothing('📍'),
  'credit eshop orders empty': () => nothing('📦'),
  'mall activity mall activity empty': () => nothing('🎈'),
  'market payment reward icon empty': () => nothing('🎁'),
  'no network': () => nothing('📡'),
  'default avatar': nobody,
  'default photo': nobody,
  'icon avatar': nobody,
  'tvk default avata': nobody,
  'rest avatar': nobody,
  'default merchant logo': () => standIn('store'),
  'merchant guide brand wall image default': () => standIn('store'),
  'default merchant propagate': () => standIn('store', 750, 420),
  'default product cover': () => standIn('shopping-bag'),
  'default product img': () => standIn('shopping-bag'),
  'default member card': () => ground(684, 418, 'green', '', 24),
}
