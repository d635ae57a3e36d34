import { createLook } from '../look'
import { ScrollList, type ScrollListProps } from './ScrollList'

/** One column that loads itself page by page. A new `key` makes a list that starts over. */
export function SingleColumnScrollList<Item>(props: ScrollListProps<Item>) {
  const look = useLook()
  return <ScrollList columns={1} contentContainerStyle={look.content} {...props} />
}

const useLook = createLook({ content: { paddingTop: 24 } })
