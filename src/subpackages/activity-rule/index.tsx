import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

/** An activity's rules, as one picture. */
function ActivityRulePage() {
  const look = useLook()
  const { url } = usePageQuery()
  return url ? <ImagePlus src={url} alt="活动规则" mode="widthFix" style={look.picture} /> : null
}

const useLook = createLook({ picture: { width: 750 } })

export default withBasicPage()(
  withBasicTheme({ navigatorBar: { customStyle: { backgroundColor: '#fff' } } })(ActivityRulePage),
)
