import { refuse } from '../../wire'

const bannedWord = '违禁词'

/** Stands in for the review that every text of the community goes through. */
export function checkWording(...texts: (string | null | undefined)[]) {
  if (texts.some((text) => String(text).includes(bannedWord))) refuse(30010, '内容含有敏感词，请修改后再发布')
}
