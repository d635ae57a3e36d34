import { useMemo } from 'react'

import { Decoration } from '@/design/engine/Decoration'
import type { DesignedPage } from '@/design/engine/designedPage'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { Sensors } from '@/session/tracking/analytics'
import { describeSubsite } from '@/store/selectors'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

const TITLE = '直播列表'

/** Nobody had to design it. */
const designPage = (isSimple: boolean): DesignedPage => ({
  name: TITLE,
  navigationBar: {},
  share: {},
  tree: {
    key: 'root',
    type: 'root',
    props: {
      style: { backgroundColor: isSimple ? 'transparent' : '#f6f6f6' },
      children: [
        {
          key: 'livePlayerRoom',
          type: 'livePlayerRoom',
          props: {
            /** A grid. */
            mode: 2,
            isWholePage: true,
            title: { enabled: true, content: TITLE },
            all: { enabled: false, operator: { type: 'none', params: { target: 'none' } } },
            entities: [],
            controller: ['product', 'merchant'],
            themeRelevant: isSimple,
          },
        },
      ],
    },
  },
})

/** The mall's live rooms, as the only block of a page. */
function LiveList() {
  const isSimple = useStore(isSimplicityTheme)
  const page = useMemo(() => designPage(isSimple), [isSimple])
  useDesignedFrame(page)
  usePageHandlers({
    componentDidShow: () => Sensors.track('live_view', { userOrgname: describeSubsite().name }),
  })
  return <Decoration tree={page.tree} />
}

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(LiveList))
