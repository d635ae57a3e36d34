/*
 * Sets the quick-point guide on its own background, below a transparent navigation bar.
 */
import { CustomPagebackground } from '@/components/pictures/CustomPagebackground'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { withBasicPage } from '@/page-shell/withBasicPage'

import { QuickPointGuide } from '../../FloorGuide'
import { useSubsiteId } from '../../guideLoads'

/** The shops where spending earns points, floor by floor. */
function QuickPointMerchants() {
  // Keyed by the subsite id, so that a change of mall starts the guide with fresh state.
  return (
    <>
      <CustomPagebackground />
      <CustomNavBar title="快速积分商家" customOptions={{ navigationBarBackgroundColor: 'transparent' }} />
      <QuickPointGuide key={useSubsiteId()} />
    </>
  )
}

export default withBasicPage()(QuickPointMerchants)
