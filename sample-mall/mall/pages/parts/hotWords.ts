import type { HotWord } from '../designer/blocks'
import { link } from '../designer/document'

export const hotWords: HotWord[] = [
  { title: '春日新品' },
  { title: '咖啡' },
  { title: '澜枫会员日', operator: link('topic', { id: 101 }) },
]
