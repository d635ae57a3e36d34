import { useState } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { MemberCardLevelRightsSwiper } from './MemberCardLevelRightsSwiper'
import { MemberRightLevelRightsDetailPopup } from './MemberRightLevelRightsDetailPopup'
import { Rights } from './Rights'
import { SectionTitle } from './SectionTitle'
import { UpgradeGifts } from './UpgradeGifts'
import { useCardLevels } from './useCardLevels'

/** What each level of the mall's card is good for. */
function MemberCardLevelRights() {
  const look = useLook()
  const isLoggedIn = useLoginNeeded()
  const { cardLevelList, currentIndex, onSwiperChange, failed, error, reload } = useCardLevels()
  useLoginReturn(reload)
  const [rightsDetail, setRightsDetail] = useState('')
  const [isOpend, setOpend] = useState(false)

  function onClickRightsDetail(context?: string | null) {
    setRightsDetail(context ?? '')
    if (context) setOpend(true)
  }

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  const { rights, description } = cardLevelList[currentIndex] ?? {}
  return (
    <>
      <MemberCardLevelRightsSwiper
        cardLevelList={cardLevelList}
        currentIndex={currentIndex}
        onSwiperChange={onSwiperChange}
      />
      {!!rights?.length && <Rights rights={rights} onClickRightsDetail={onClickRightsDetail} />}
      {isLoggedIn && <UpgradeGifts />}
      {!!description && (
        <>
          <SectionTitle text="权益详情" picture="bg_member_card_detail.png" />
          <View style={look.description}>
            <RichTextPlus nodes={description} />
          </View>
        </>
      )}
      <MemberRightLevelRightsDetailPopup
        isOpend={isOpend}
        description={rightsDetail}
        onClosePopupOpened={() => setOpend(false)}
      />
    </>
  )
}

const useLook = createLook({ description: { paddingHorizontal: 32, paddingBottom: 48 } })

export default withBasicPage()(
  withBasicTheme({ page: { enableBackgroundImage: true } })(MemberCardLevelRights),
)
