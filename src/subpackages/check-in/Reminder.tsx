import { Text, View } from 'react-native'

import { SubscribeStatus } from '@/common/enums/member'
import { AppSubscribeNoticeObjTypeOptions, AppTemplateEvent } from '@/common/enums/message'
import { hexToRgba } from '@/common/pure/colors'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { captureException } from '@/services/errorReporter'
import type { CheckinActivity } from '@/services/member/checkIn'
import { deleteSubscribeNotice } from '@/services/messages/subscribeNotice'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'

const event = AppTemplateEvent.CheckinNotice

const subscribe = ({ activityId: objValue }: CheckinActivity) => tryAppSubscribeByType(event, { objValue })

const unsubscribe = ({ activityId: objValue, recordShare }: CheckinActivity) =>
  deleteSubscribeNotice({
    event,
    objType: AppSubscribeNoticeObjTypeOptions[event],
    objValue,
    isDistinctSubsite: !recordShare,
  })

interface Props {
  activity?: CheckinActivity
  onChanged: () => Promise<void>
}

/** Offers a daily notice, so that no day is missed. */
export function Reminder({ activity, onChanged }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const isOpen = !activity || activity.subscribeStatus === SubscribeStatus.Reminder

  const toggle = useAction(async () => {
    if (!activity) return
    await showLoadingWhile({ title: '请求中', mask: true }, async () =>
      (isOpen ? subscribe : unsubscribe)(activity),
    )
    await onChanged()
  }, captureException)

  return (
    <View style={[look.reminder, { backgroundColor: hexToRgba(color, 0.1) }]}>
      <Text style={[look.text, { color }]}>每日签到，奖励赚不停，您可订阅签到提醒通知</Text>
      <ThemeButton
        type="default"
        style={[look.button, { color, borderColor: color }]}
        lableStyle={look.label}
        onPress={() => toggle.run()}
      >
        {isOpen ? '订阅' : '已订阅'}
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  reminder: {
    minHeight: 80,
    paddingHorizontal: 24,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { flex: 1, marginRight: 16, fontSize: 24, lineHeight: 34 },
  button: { height: 52, width: 120, borderRadius: 26, borderWidth: 1, backgroundColor: 'transparent' },
  label: { fontSize: 24 },
})
