import { useState } from 'react'
import { Text, View } from 'react-native'

import { CheckinAssetRewardsType } from '@/common/enums/member'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { ActivityRulesPopup } from '@/features/campaigns/ActivityRulesPopup'
import { readPageConfig } from '@/features/games/readPageConfig'
import { ActivityChangeSubsiteModal } from '@/features/mall/ActivityChangeSubsiteModal'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import type { CheckinResult } from '@/services/member/checkIn'
import { getImageUrlByGlobal } from '@/store/theme'

import { ActivityRewardModal } from './ActivityRewardModal'
import { BrowseActivityList, type TaskListConfig } from './BrowseActivityList'
import { CheckInCard } from './CheckInCard'
import { checkinTaskDescInfo, getRules } from './checkinTexts'
import { getCheckinTask } from './getCheckinTask'
import { Reminder } from './Reminder'
import { useCheckIn } from './useCheckIn'

const nothing: CheckinResult = { rewardRule: {} }

/** A member checks in once a day, and earns more the longer this goes on. */
function SignInWithGift() {
  const look = useLook()
  const { path } = usePageInstance()
  const [result, setResult] = useState(nothing)
  const [isRewardOpen, setRewardOpen] = useState(false)
  const [rules, setRules] = useState({ title: '', text: '' })
  const [areRulesOpen, setRulesOpen] = useState(false)

  function showReward(earned: CheckinResult) {
    setResult(earned)
    setRewardOpen(true)
  }

  function openRules(title: string, text: string) {
    setRules({ title, text })
    setRulesOpen(true)
  }

  const { activity, isLoading, failure, record, isRecordLoading, points, subsiteCheck, reload, checkIn } =
    useCheckIn(showReward)
  useLookAgain(reload)
  usePageHandlers({
    onShareAppMessage: () => ({
      path,
      imageUrl: activity?.sharePictureUrl ?? undefined,
      title: activity?.shareDescription ?? undefined,
    }),
  })

  const tasks = getCheckinTask(activity, record, {
    onCheckIn: checkIn,
    onDescOpen: () => activity && openRules('每日签到', checkinTaskDescInfo(activity).join('\n')),
  })
  const { assetRewards, couponRewards } = result.rewardRule
  const earnedOf = (type: CheckinAssetRewardsType) => assetRewards?.find((asset) => asset.type === type)
  return (
    <>
      {failure ? (
        <LoadFailure {...failure} />
      ) : (
        <Skeleton loading={isLoading} title row={30}>
          <ImagePlus
            src={activity?.backgroundPictureUrl || getImageUrlByGlobal('bg%402x.png')}
            mode="widthFix"
            style={look.picture}
          />
          <Reminder activity={activity} onChanged={reload} />
          <Skeleton loading={isRecordLoading} row={12}>
            <CheckInCard activity={activity} record={record} points={points} onCheckIn={checkIn} />
          </Skeleton>
          <BrowseActivityList
            config={readPageConfig<TaskListConfig>(activity?.pageConfig) ?? {}}
            customTasks={isRecordLoading ? undefined : tasks}
            extraTodayPoints={record?.todayTotalRewardPoint ?? 0}
          />
          {activity && (
            <Text role="button" style={look.rules} onPress={() => openRules('签到规则', getRules(activity))}>
              签到规则
            </Text>
          )}
        </Skeleton>
      )}
      <ActivityRulesPopup
        isOpend={areRulesOpen}
        title={rules.title}
        description={rules.text}
        onClosePopupOpened={() => setRulesOpen(false)}
        renderBottom={() => <View style={look.spacer} />}
      />
      <ActivityRewardModal
        visible={isRewardOpen}
        point={earnedOf(CheckinAssetRewardsType.Point)?.value ?? 0}
        experience={earnedOf(CheckinAssetRewardsType.Experience)}
        couponList={couponRewards ?? []}
        tip={result.tip ?? ''}
        backGroundImg={result.successImgUrl ?? ''}
        onClose={() => setRewardOpen(false)}
      />
      <ActivityChangeSubsiteModal ref={subsiteCheck} />
    </>
  )
}

const useLook = createLook({
  picture: { width: 750, height: 360 },
  rules: {
    alignSelf: 'center',
    paddingVertical: 32,
    paddingHorizontal: 48,
    fontSize: 26,
    color: '#999',
  },
  spacer: { height: 60 },
})

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(SignInWithGift))
