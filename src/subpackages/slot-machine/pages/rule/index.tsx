import { createLook } from '@/components/look'
import { RichTextWebView } from '@/components/richText/RichTextWebView'
import { Empty } from '@/components/states/Empty'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import { NoActivity } from '../../NoActivity'

function PageSlotMachineRule() {
  const look = useLook()
  const rule = usePageInstance().record as { description?: string | null } | undefined
  if (!rule) return <NoActivity />
  const { description } = rule
  if (!description) return <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无活动规则" />
  return (
    <ScrollArea style={look.page} contentContainerStyle={look.content}>
      <RichTextWebView nodes={description} />
    </ScrollArea>
  )
}

const useLook = createLook({ page: { flex: 1 }, content: { padding: 32 } })

export default withBasicPage()(PageSlotMachineRule)
