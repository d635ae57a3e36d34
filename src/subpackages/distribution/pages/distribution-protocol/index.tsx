import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

/** The distributors' agreement, which the operator publishes as one picture. */
function DistributionProtocol() {
  const look = useLook()
  const { title, protocolUrl } = usePageQuery()
  useNavigationTitle(title)

  return (
    <ScrollArea style={look.page}>
      {!!protocolUrl && (
        <ImagePlus src={protocolUrl} alt={title || '电子协议'} mode="widthFix" style={look.picture} />
      )}
    </ScrollArea>
  )
}

const useLook = createLook({ page: { flex: 1 }, picture: { width: 750 } })

export default withBasicPage()(withBasicTheme({ navigatorBar: {} })(DistributionProtocol))
