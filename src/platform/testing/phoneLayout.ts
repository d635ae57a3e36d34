import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import {
  Align,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  type Node,
  PositionType,
  Wrap,
} from 'yoga-layout/load'

interface Drawn {
  type: string
  props: { style?: StyleProp<TextStyle> }
  children: (Drawn | string)[] | null
}

const words = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  flexDirection: FlexDirection,
  flexWrap: { Wrap: Wrap.Wrap, Nowrap: Wrap.NoWrap },
  justifyContent: Justify,
  position: PositionType,
}
const gutters = { gap: Gutter.All, columnGap: Gutter.Column, rowGap: Gutter.Row }
const lengths = /^((min|max)?(width|height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/i
const spaces = /^(margin|padding|border)(Horizontal|Vertical|Top|Bottom|Left|Right)?(Width)?$/
const sides = /^(top|bottom|left|right)$/

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)
const isDrawn = (child: Drawn | string): child is Drawn => typeof child !== 'string'
const textOf = (drawn: Drawn | string): string =>
  isDrawn(drawn) ? (drawn.children ?? []).map(textOf).join('') : drawn

/** Yoga has a setter for each property, named after it. */
function applyStyle(node: Node, style: object) {
  const set = (name: string, ...values: unknown[]) =>
    (node as unknown as Record<string, (...values: unknown[]) => void>)[`set${capital(name)}`]!(...values)
  for (const [name, value] of Object.entries(style)) {
    const [, space, edge = 'All', isWidth] = spaces.exec(name) ?? []
    if (value == null) continue
    else if (name in words) {
      const word = String(value).split('-').map(capital).join('')
      const choice = (words[name as keyof typeof words] as Record<string, unknown>)[word]
      set(name === 'position' ? 'positionType' : name, choice)
    } else if (name in gutters) set('gap', gutters[name as keyof typeof gutters], value)
    else if (lengths.test(name)) set(name, value)
    else if (sides.test(name)) set('position', Edge[capital(name) as keyof typeof Edge], value)
    else if (space && (space !== 'border' || isWidth)) set(space, Edge[edge as keyof typeof Edge], value)
  }
}

interface Row {
  row: Node
  items: Drawn[]
  gap: number
}

/** A little more than the rounding error of phones when they add up the widths of a row. */
const NOISE = 0.005

/** The texts of the items that begin a line of their own, though they would fit in the line before. */
function findBroken({ row, items, gap }: Row) {
  const room =
    row.getComputedWidth() - row.getComputedPadding(Edge.Left) - row.getComputedPadding(Edge.Right) + NOISE
  let used = 0
  let left = -Infinity
  return items.filter((_, index) => {
    const item = row.getChild(index)
    if (item.getPositionType() === PositionType.Absolute) return false
    const width =
      item.getComputedWidth() + item.getComputedMargin(Edge.Left) + item.getComputedMargin(Edge.Right)
    const isFirst = item.getComputedLeft() <= left
    const isBroken = isFirst && used + gap + width <= room
    used = isFirst || left === -Infinity ? width : used + gap + width
    left = item.getComputedLeft()
    return isBroken
  })
}

/**
 * Gives a function that lays out what a test has drawn, by the phones' own rules, and tells the items that stand in a
 * second line though their row has room for them. Phones add up a row twice, in two orders: where its items fill it
 * exactly, the last bit decides. `digit` is the width of a digit in parts of its height: each width is another price.
 */
export async function loadRowCheck() {
  const yoga = await loadYoga()
  const config = yoga.Config.create()
  config.setPointScaleFactor(0)

  return (drawn: Drawn, width: number, density: number, digit: number) => {
    const rows: Row[] = []

    function build(item: Drawn): Node {
      const node = yoga.Node.create(config)
      const style = StyleSheet.flatten(item.props.style) ?? {}
      applyStyle(node, style)
      if (item.type === 'Text') {
        const { fontSize = 14, lineHeight = fontSize * 1.2 } = style
        const signs = [...textOf(item)]
        const length = signs.reduce((sum, sign) => sum + fontSize * (sign > 'ÿ' ? 1 : digit), 0)
        node.setMeasureFunc(() => ({ width: Math.ceil(length * density) / density, height: lineHeight }))
        return node
      }
      const items = (item.children ?? []).filter(isDrawn)
      items.forEach((child, index) => node.insertChild(build(child), index))
      if (node.getFlexWrap() === Wrap.Wrap && node.getFlexDirection() === FlexDirection.Row)
        rows.push({ row: node, items, gap: Number(style.columnGap ?? style.gap ?? 0) })
      return node
    }

    const phone = yoga.Node.create(config)
    phone.setWidth(width)
    phone.insertChild(build(drawn), 0)
    phone.calculateLayout(undefined, undefined)
    const broken = rows.flatMap((row) => findBroken(row).map(textOf))
    phone.freeRecursive()
    return broken
  }
}
