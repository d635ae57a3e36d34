import { useState } from 'react'
import { View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThrottled } from '@/components/hooks/useThrottled'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { ActivityRulesPopup } from '@/features/campaigns/ActivityRulesPopup'
import { useCampaignQuery } from '@/features/campaigns/useCampaignQuery'
import { useLoginHooks } from '@/features/games/loginHooks'
import { SideTab } from '@/features/games/SideTab'
import { Stage } from '@/features/games/Stage'
import { ActivityChangeSubsiteModal } from '@/features/mall/ActivityChangeSubsiteModal'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { refreshCurrPageData } from '@/platform/navigation/backParams'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getCurrentSubsite } from '@/store/selectors'
import { LoginHookType } from '@/store/slices/loginHook'
import { getImageUrlByGlobal } from '@/store/theme'

import { periodOf, pictureOf } from '../../activity'
import { ActivityRewardPopup } from '../../ActivityRewardPopup'
import { InvitationRecords } from '../../InvitationRecords'
import { InvitationSteps } from '../../InvitationSteps'
import { PosterShare } from '../../PosterShare'
import { subscibeWechatMessage } from '../../subscibeWechatMessage'
import { useInvitation } from '../../useInvitation'
import { useInviter } from '../../useInviter'
import { useIsInviteBy } from '../../useIsInviteBy'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invite-reward/pages/detail/index': {
      id?: Id
      shareCode?: string
      subsiteId?: Id
      scene?: string
    }
  }
}

const ROUTE = '/subpackages/invite-reward/pages/detail/index'

/** Members invite friends with a poster, and are rewarded in tiers for those who register. */
function InviteReward() {
  const look = useLook()
  const { id = '', shareCode: friendsCode } = useCampaignQuery()
  const isMember = useIsLoggedIn()
  const isShown = useIsPageShown()
  const isInviteBy = useIsInviteBy(friendsCode)
  const [hasLoggedInHere, setLoggedInHere] = useState(false)
  const [areRulesOpened, setRulesOpened] = useState(false)
  const [isPosterOpened, setPosterOpened] = useState(false)

  const { activity, takesPart, loading, failure, reload, subsiteCheck } = useInvitation(id)
  const isInviter = isMember && !!id && (takesPart || hasLoggedInHere)
  const { shareCode, records, news, closeNews } = useInviter(id, isInviter)
  const mineShareCode = shareCode.data ?? ''
  useNavigationTitle(activity?.name)
  useLoadingIndicator(loading)

  const checkMember = useLoginHooks('invite', (type) => {
    refreshCurrPageData({ isNewcomerGiftPopupOpened: false })
    setLoggedInHere(true)
    if (type === LoginHookType.InviteSharePoster) setPosterOpened(true)
  })

  const subscribe = useAction(subscibeWechatMessage, captureException)

  function invite() {
    setPosterOpened(true)
    if (!checkMember(isInviteBy ? undefined : LoginHookType.InviteSharePoster)) return
    if (shareCode.failed) void shareCode.reload()
    void subscribe.run()
  }

  const openRules = useThrottled(() => setRulesOpened(true), 2000)

  usePageHandlers({
    onShareAppMessage: () => ({
      path: pageUrl(ROUTE, { id, shareCode: mineShareCode, subsiteId: getCurrentSubsite()?.id }),
      imageUrl: activity ? pictureOf(activity, 'shareSmallPicture') : '',
      title: activity?.shareContent ?? '',
    }),
  })

  return (
    <View style={look.page}>
      {!id && <Empty picture={getImageUrlByGlobal('empty_invite.png')} label="无效的活动id" />}
      {failure && <LoadFailure error={failure.error} onRetry={reload} />}
      {activity && (
        <>
          <Stage background={pictureOf(activity, 'bottomPicture')}>
            <SideTab label="规则" top={40} onPress={openRules} />
            <View style={look.cards}>
              <InvitationSteps
                activity={activity}
                buttonLabel={isInviteBy && !isMember ? '帮TA一下，领取精彩好礼' : '立即邀请'}
                onInvite={invite}
              />
              <InvitationRecords records={records} markPicture={pictureOf(activity, 'markPicture')} />
            </View>
          </Stage>
          <ActivityRulesPopup
            isOpend={areRulesOpened}
            description={activity.description ?? ''}
            onClosePopupOpened={() => setRulesOpened(false)}
          />
          {/* These two wait while the login page is open: the reward's would hold back other pages' popups. */}
          <PosterShare
            isOpened={isPosterOpened && isShown}
            backGroundPic={pictureOf(activity, 'sharePosterPicture')}
            shareCode={shareCode}
            activityTime={periodOf(activity, ' ~ ')}
            onInternalClose={() => setPosterOpened(false)}
          />
          {news && (
            <ActivityRewardPopup isOpen={news.isOpened && isShown} reward={news.reward} onClose={closeNews} />
          )}
        </>
      )}
      <ActivityChangeSubsiteModal ref={subsiteCheck} />
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#f6f6f6' },
  /** Below the title that the background carries. */
  cards: { paddingTop: 320, paddingHorizontal: 32, paddingBottom: 80, rowGap: 24 },
})

export default withBasicPage()(withBasicTheme({ navigatorBar: { share: false } })(InviteReward))
