/*
 * Offers three versions of a very long page, one tap away each, so that the cost of drawing them
 * can be compared. The designed and the direct version use the same 300 rows, and the blank one
 * has just a box of a computed height.
 */
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'

import { Button } from '@/components/inputs/Button'
import Root from '@/design/basic/root/Root'
import Text from '@/design/basic/text/Text'
import { Decoration } from '@/design/engine/Decoration'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { scaled } from '@/platform/window'
import type { ProtocolNode } from '@/store/slices/protocol'

/**
 * The blank box is 80 × 300 = 24000 high before scaling, and follows if the number of rows
 * changes.
 */
const HEIGHT = 80

/**
 * Feeds both drawn versions, so a change here keeps their content equal.
 */
const nodes = Array.from({ length: 300 }, (_, index) => ({
  type: 'text',
  key: `text-${index + 1}`,
  props: { content: `第 ${index + 1} 行`, style: { paddingTop: 16, fontSize: 32 } },
}))
const tree: ProtocolNode = { type: 'root', key: 'root', props: { children: nodes } }

/** One long page, drawn from its design, drawn from the same elements, and empty: the three are measured side by side. */
const pages: Record<string, ReactNode> = {
  按设计绘制: <Decoration tree={tree} />,
  直接绘制: (
    <Root>
      {nodes.map(({ key, props }) => (
        <Text key={key} {...props} />
      ))}
    </Root>
  ),
  空白: (
    <Root>
      <View style={{ height: scaled(HEIGHT * nodes.length) }} />
    </Root>
  ),
}

function LongPage() {
  // Undefined at first, so no version is drawn until a tap. Tapping the shown one again sets the
  // same value and doesn't mount it afresh. To repeat a measurement from the start, leave the page
  // or show another version between.
  const [shown, setShown] = useState<string>()
  return (
    <>
      {Object.keys(pages).map((name) => (
        <Button key={name} onClick={() => setShown(name)}>
          {name}
        </Button>
      ))}
      {shown && pages[shown]}
    </>
  )
}

export default withBasicPage()(LongPage)
