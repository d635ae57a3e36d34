/*
 * Chooses a layout by the `template` in the page's query and draws it below a navigation bar. The
 * layouts load their own data, so the page hands them nothing but a key.
 */
import { BandNavigationTemplate } from '@/common/enums/setting'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { ClassicGuide } from './FloorGuide'
import { GridGuide } from './GridGuide'
import { useSubsiteId } from './guideLoads'
import { ThreeColumnGuide } from './three-columns/ThreeColumnGuide'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/merchant-guide/index': { template?: BandNavigationTemplate }
  }
}

/**
 * Only the two special templates are listed. A missing or unknown one finds nothing here and falls
 * back to `ClassicGuide`.
 */
const layouts = new Map<string | undefined, typeof ClassicGuide>([
  [BandNavigationTemplate.Template2, GridGuide],
  [BandNavigationTemplate.Template3, ThreeColumnGuide],
])

/** Where the member finds the shops of the current mall. What was chosen in one mall means nothing in the next. */
function MerchantGuide() {
  const Layout = layouts.get(usePageQuery<'/subpackages/merchant-guide/index'>().template) ?? ClassicGuide
  // The subsite id is the key: a change of mall mounts the layout anew, and its chosen floor or
  // tag goes with the old one.
  return (
    <>
      <CustomNavBar title={Layout === ClassicGuide ? '商场导览' : '品牌导览'} />
      <Layout key={useSubsiteId()} />
    </>
  )
}

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(MerchantGuide))
