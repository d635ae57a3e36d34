import { useState } from 'react'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { getImageUrlByGlobal } from '@/store/theme'

import { CreatorTabs } from '../../components/creator/CreatorTabs'
import { HintPopup } from '../../components/creator/HintPopup'
import { useCreator } from '../../components/creator/useCreator'
import { AccountOverview } from './AccountOverview'
import { FansData } from './FansData'
import { NoteAnalysis } from './NoteAnalysis'

enum DataCenterTab {
  AccountOverview = 1,
  NoteAnalysis,
  FansData,
}

const tabs = [
  { id: DataCenterTab.AccountOverview, name: '账户概览', Content: AccountOverview },
  { id: DataCenterTab.NoteAnalysis, name: '笔记分析', Content: NoteAnalysis },
  { id: DataCenterTab.FansData, name: '粉丝数据', Content: FansData },
]

/** The figures of a creator's notes and fans. */
function ContentDataCenter() {
  const look = useLook()
  const { check, leave } = useCreator()
  const creator = check.data
  const [currentTabId, setCurrentTabId] = useState(DataCenterTab.AccountOverview)
  if (check.failed) return <LoadFailure error={check.error} onRetry={check.reload} />
  return (
    <>
      {creator && (
        <>
          <CreatorTabs tabs={tabs} current={currentTabId} mark="dot" onChange={setCurrentTabId} />
          {tabs.map(
            ({ id, Content }) => id === currentTabId && <Content key={id} memberId={creator.memberId} />,
          )}
          <ImagePlus
            src={getImageUrlByGlobal('content/rank_icon.png')}
            alt="排行榜"
            style={look.entrance}
            onClick={() => appRouter.navigateTo({ url: '/subpackages/content/pages/rank-list/index' })}
          />
        </>
      )}
      <HintPopup isPopupOpened={creator === null} onClose={leave} />
    </>
  )
}

const useLook = createLook({
  entrance: {
    position: 'absolute',
    right: 24,
    bottom: 120,
    width: 96,
    height: 96,
    padding: 12,
    borderRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 2px 10px rgba(0,0,0,0.16)',
  },
})

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(ContentDataCenter),
)
