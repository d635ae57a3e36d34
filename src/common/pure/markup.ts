import { Parser } from 'htmlparser2'

const entities: [written: RegExp, character: string][] = [
  // First, so that a text that was escaped twice is read too.
  [/&amp;/g, '&'],
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&nbsp;/g, ' '],
  [/&#39;/g, "'"],
  [/&quot;/g, '"'],
  [/<br\/>/g, '\n'],
]

const FULL_WIDTH = 'display:block;max-width:100%;height:auto;'
const picture = /<img(?![\w-])(?:[^"'>]|"[^"]*"|'[^']*')*>/gi
/** The tag up to the opening quote of its style; quoted values of other attributes are passed over whole. */
const upToStyle = /^(?:[^"']|"[^"]*"|'[^']*')*?\sstyle\s*=\s*["']/i

const fitPicture = (tag: string) =>
  upToStyle.test(tag)
    ? tag.replace(upToStyle, (start) => start + FULL_WIDTH)
    : tag.replace(/^<img/i, (start) => `${start} style="${FULL_WIDTH}"`)

/** Markup of the back end as it is shown: unescaped, with pictures no wider than the screen. */
export function htmlDecode(markup?: string | null) {
  const text = entities.reduce(
    (decoded, [written, character]) => decoded.replace(written, character),
    markup ?? '',
  )
  return text.replace(picture, fitPicture)
}

/** Whether a text has tags in it, and is not to be shown as it stands. */
export const isRichText = (text?: string | null) => /<(\/?[a-z]|!--)[^<>]*>/i.test(htmlDecode(text))

const neverShown = new Set(['style', 'script', 'title'])
const ownLine = /^(br|p|div|section|li|t[dhr]|h\d)$/

/** An operator's text for where no markup can be drawn: its words, with a line for each paragraph. */
export function plainText(text?: string | null) {
  const markup = htmlDecode(text)
  if (!isRichText(text)) return markup.trim()
  let words = ''
  let hidden = false
  const parser = new Parser({
    onopentagname(name) {
      hidden = neverShown.has(name)
      if (ownLine.test(name)) words += '\n'
    },
    onclosetag(name) {
      hidden = false
      if (ownLine.test(name)) words += '\n'
    },
    ontext(piece) {
      if (!hidden) words += piece
    },
  })
  parser.end(markup)
  return words.replace(/\s*\n\s*/g, '\n').trim()
}

/** Whether a markup has nothing to be seen: tags, blanks and line breaks alone are nothing. */
export const isHtmlEmpty = (markup?: string | null) =>
  !plainText(markup) && !/<(img|video|audio|iframe|svg|hr)\b/i.test(htmlDecode(markup))

/** What the rich-text view draws of a markup, or nothing. There a line breaks at a tag only, which therefore stays. */
export const transformHtml = (markup?: string | null) =>
  isHtmlEmpty(markup) ? undefined : htmlDecode(markup?.replace(/<br\/>/g, '<br>'))
