import { countChinese } from '@/common/pure/texts'

/** Chinese characters are wider, so fewer of them are kept. */
export function shortenGreeting(text: string) {
  const characters = [...text]
  if (characters.length < 8) return text
  return `${characters.slice(0, countChinese(text) >= 6 ? 6 : 8).join('')}...`
}
