import { useState } from 'react'

import { ReportContentType, UserHomeTabId } from '@/common/enums/content'
import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { LoadFailure } from '@/components/states/LoadFailure'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { reportNote } from '@/services/content/note'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { NoteAuthorType } from '@/session/tracking/analyticsVocabulary'
import { useStore } from '@/store/store'

import { leaveWith } from '../../components/detail/leaveWith'
import { NoteDetailReportPopup } from '../../components/detail/NoteDetailReportPopup'
import { isSameMember } from '../../components/detail/noteRules'
import { Backdrop } from './Backdrop'
import { ContactIcon } from './ContactIcon'
import { MerchantRow } from './MerchantRow'
import { Profile } from './Profile'
import { tabs, tabsOf } from './tabs'
import { sensorsClickTrack, sensorsViewTrack, trackTap } from './trackUserHome'
import { useBlock } from './useBlock'
import { useHomeNotes } from './useHomeNotes'
import { useProfile } from './useProfile'
import { UserHomeBlacklistsPopup } from './UserHomeBlacklistsPopup'
import { type CountKey, UserHomeInteraction } from './UserHomeInteraction'
import { UserHomeLikedCount } from './UserHomeLikedCount'
import { UserHomeNotes } from './UserHomeNotes'
import { UserHomeTabs } from './UserHomeTabs'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/content/pages/user-home/index': { memberId: Id }
  }
}

enum UserHomePopupState {
  None,
  Blacklists,
  ReportUser,
  LikedCount,
}

const followLists = {
  followRecordCount: { type: 'FOLLOW', click: 'ClickFollow' },
  fansCount: { type: 'FAN', click: 'ClickFans' },
} as const

/** A member of the community, and their notes. */
function ContentUserHome() {
  const { memberId = '' } = usePageQuery<'/subpackages/content/pages/user-home/index'>()
  const isOwnPage = useStore((state) => isSameMember(state.member.entity?.id, memberId))
  const [chosenTabId, setTabId] = useState(UserHomeTabId.Note)
  // A logout takes the tab of the member's likes away.
  const currentTabId = tabsOf(isOwnPage).includes(chosenTabId) ? chosenTabId : UserHomeTabId.Note
  const [popupState, setPopupState] = useState(UserHomePopupState.None)
  const closePopup = () => setPopupState(UserHomePopupState.None)

  const { profile, reasons, home, onChangeFollowState } = useProfile({ memberId, isOwnPage, currentTabId })
  const notes = useHomeNotes(home)
  const block = useBlock(home, closePopup)
  useLoadingIndicator(profile.loading)

  function onChangeTabId(tabId: UserHomeTabId) {
    if (tabId === currentTabId) void notes.onRefresh()
    setTabId(tabId)
    sensorsViewTrack({ ...home, currentTabId: tabId })
    trackTap({ ...home, currentTabId: tabId }, tabs[tabId].click)
  }

  function onNavigateToFollowList(key: CountKey) {
    if (key === 'likedAndCollectCount') {
      setPopupState(UserHomePopupState.LikedCount)
      trackTap(home, 'ClickLikeAndCollect')
    } else if (checkLoginByTenant()) {
      const { type, click } = followLists[key]
      appRouter.navigateTo({
        url: pageUrl('/subpackages/content/pages/follow-list/index', { memberId, type }),
      })
      trackTap(home, click)
    }
  }

  const report = useAction(async (reason: string, reasonId: Id) => {
    if (!checkLoginByTenant()) return closePopup()
    await showLoadingWhile({ title: '提交中' }, () =>
      reportNote({ reason, reasonId, contentType: ReportContentType.Member, contentId: memberId }),
    )
    closePopup()
    return leaveWith('已举报此用户')
  })

  if (profile.failed) return <LoadFailure error={profile.error} onRetry={profile.reload} />
  if (!profile.data) return <Backdrop />
  const { contentUserInfo, merchantUserInfo } = profile.data
  const counts = contentUserInfo.memberInteractInfoVo ?? {}
  return (
    <>
      <Backdrop />
      <Profile
        user={contentUserInfo}
        isOwnPage={isOwnPage}
        onChangeFollowState={onChangeFollowState}
        onMore={() => {
          setPopupState(UserHomePopupState.Blacklists)
          block.askAgain()
        }}
      />
      <UserHomeInteraction memberInteractInfo={counts} onNavigateToFollowList={onNavigateToFollowList} />
      {contentUserInfo.merchant && <MerchantRow merchant={contentUserInfo.merchant} />}
      <UserHomeTabs tabIds={tabsOf(isOwnPage)} currentTabId={currentTabId} onChangeTabId={onChangeTabId} />
      <UserHomeNotes key={currentTabId} {...notes} emptyText={tabs[currentTabId].emptyText} />
      {merchantUserInfo && (
        <ContactIcon
          guide={{ ...merchantUserInfo, memberId }}
          onConsulted={() => sensorsClickTrack(home, NoteAuthorType.ClickConsultationGuide)}
        />
      )}

      <UserHomeBlacklistsPopup
        isUserHomeReportOpened={popupState === UserHomePopupState.Blacklists}
        {...block}
        onUserHomeReportClose={closePopup}
        onOpenReportMenu={() => setPopupState(UserHomePopupState.ReportUser)}
      />
      <NoteDetailReportPopup
        isNoteDetailReportOpened={popupState === UserHomePopupState.ReportUser}
        reportReasons={reasons.data}
        isLoading={reasons.loading}
        onRetry={reasons.reload}
        onNoteDetailReportClose={closePopup}
        onReportNote={report.run}
      />
      <UserHomeLikedCount
        isPopupOpened={popupState === UserHomePopupState.LikedCount}
        {...counts}
        onClose={closePopup}
      />
    </>
  )
}

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: {
      customOptions: { navigationBarPosition: 'absolute', navigationBarBackgroundColor: 'transparent' },
    },
    page: { enableBackgroundImage: true },
  })(ContentUserHome),
)
