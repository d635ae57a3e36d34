import { DomUtils, parseDocument } from 'htmlparser2'

type Node = ReturnType<typeof parseDocument>['children'][number]

const plainTags = /^(a|b|blockquote|br|div|em|h[3-6]|hr|i|li|ol|p|s|section|span|strong|u|ul)$/

/** An iPhone shows nothing of a paragraph that is higher than 16384 of its pixels. These letters do not fill that. */
const LONGEST_WORDS = 1000

const declares = (style = '', allows: (name: string, value: string) => boolean) =>
  style.split(';').every((declaration) => {
    const [name = '', value = ''] = declaration.split(':').map((side) => side.trim().toLowerCase())
    return !name || allows(name, value)
  })

const isPlainStyle = (style?: string) =>
  declares(style, (name) => /^(color|font-weight|text-align)$/.test(name))

/** At least as wide as the text on any phone. */
const isFull = (width = 'auto') => /^(auto|100%|(\d{4,}|[4-9]\d\d)(\.\d+)?(px)?)$/.test(width)

const isFullStyle = (style?: string) =>
  declares(
    style,
    (name, value) =>
      name === 'height' ||
      (name === 'display' ? value === 'block' : /^(max-)?width$/.test(name) && isFull(value)),
  )

const isWord = (node: Node | null) => !!node && DomUtils.isText(node) && node.data.trim() !== ''

function isPlain(node: Node): boolean {
  if (!DomUtils.isTag(node)) return true
  const { name, attribs, children, prev, next } = node
  if (attribs.align) return false
  if (name === 'img')
    return isFull(attribs.width) && isFullStyle(attribs.style) && !isWord(prev) && !isWord(next)
  return plainTags.test(name) && isPlainStyle(attribs.style) && children.every(isPlain)
}

/**
 * Some plain words, and the pictures that show a product, are there at once as views. All else looks as in its editor
 * only as a page.
 */
export const needsPage = (markup: string) =>
  markup.replace(/<img\b[^>]*>/g, '').length > LONGEST_WORDS || !parseDocument(markup).children.every(isPlain)
