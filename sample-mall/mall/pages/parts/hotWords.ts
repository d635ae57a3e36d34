/*
 * Lists the suggested search words; only the last carries a link.
 */
import type { HotWord } from '../designer/blocks'
import { links } from './links'

export const hotWords: HotWord[] = [
  { title: '郁金香' },
  { title: '咖啡' },
  { title: '澜枫会员日', operator: links.levelRights.operator },
]
