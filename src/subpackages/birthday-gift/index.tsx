import { ScrollView, View } from 'react-native'

import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useLoginReturn } from '@/page-shell/useLoginReturn'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { switchTab } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { useWindow } from '@/platform/window'
import { type BirthdayGift, postReceiverontBirthdayCaringActivities } from '@/services/member/memberGift'
import { getFailureText } from '@/session/requestErrorHandler'
import { getCurrentSubsite } from '@/store/selectors'

import { useBirthdayGift } from './useBirthdayGift'

const unknownGift: BirthdayGift = { id: '', picture: { url: '' }, receive: false, received: false }

/** Gives the gift to the member. Resolves to what there is to say of it. */
async function claim({ id }: BirthdayGift) {
  const subsiteId = String(getCurrentSubsite()?.id ?? '')
  try {
    const { status } = await showLoadingWhile({ title: '领取中' }, () =>
      postReceiverontBirthdayCaringActivities(id, subsiteId),
    )
    return status === 201 ? '领取成功' : undefined
  } catch (error) {
    return getFailureText(error, '领取失败')
  }
}

/** The mall's gift for the member's birthday. */
function BirthdayMarking() {
  const look = useLook()
  const { height } = useWindow()
  useLoginNeeded()
  useLoginReturn()
  const { gift = unknownGift, failed, error, reload } = useBirthdayGift()

  const receive = useAction(async () => {
    const content = await claim(gift)
    return async () => {
      if (!content) return undefined
      await showDialog({ content, showCancel: false, confirmText: '确认' })
      return () => switchTab({ url: '/pages/member-center/index' })
    }
  })

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!gift.picture) return null
  return (
    <View style={look.page}>
      <ScrollView style={{ maxHeight: height * 0.95 }}>
        {!!gift.picture.url && (
          <ImagePlus src={gift.picture.url} alt="生日礼" mode="widthFix" style={look.picture} />
        )}
      </ScrollView>
      <SafeAreaFooter>
        <View style={look.footer}>
          <ThemeButton
            disabled={!gift.receive || receive.running}
            style={look.button}
            onPress={() => receive.run()}
          >
            {gift.received ? '已领取' : '领取'}
          </ThemeButton>
        </View>
      </SafeAreaFooter>
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, justifyContent: 'space-between' },
  picture: { width: 750 },
  footer: { paddingVertical: 20, alignItems: 'center' },
  button: { width: 686, height: 88, borderRadius: 44 },
})

export default withBasicPage()(BirthdayMarking)
