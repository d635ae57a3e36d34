import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import type { AppTemplateEvent } from '@/common/enums/message'
import { useAction } from '@/components/hooks/useAction'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { formatTimeLeft } from '@/features/activities/activityTexts'
import { showToast } from '@/platform/overlays/toast'
import { useWindow } from '@/platform/window'
import type { Id } from '@/services/client'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { getMainButton, getReminder, type Reminder } from './bottomBarRules'

interface Props {
  entity: MallActivityDetail
  onBuyClick: () => void
  /** Looks how things stand by now. */
  refresh: () => unknown
}

export function ActivityBottomBar({ entity, onBuyClick, refresh }: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const button = getMainButton(entity, useIsLoggedIn())
  const reminder = getReminder(entity)
  return (
    <View style={[look.bar, { paddingBottom: insets.bottom }]}>
      {reminder && (
        <ReminderStrip key={reminder.kind} activityId={entity.id} reminder={reminder} refresh={refresh} />
      )}
      {button.look === 'active' ? (
        <ThemeButton style={look.button} onPress={onBuyClick}>
          {button.label}
        </ThemeButton>
      ) : (
        <View role="button" aria-disabled style={[look.button, look[button.look]]}>
          <Text style={[look.label, button.look === 'done' && look.green]}>{button.label}</Text>
        </View>
      )}
    </View>
  )
}

function ReminderStrip({
  activityId,
  reminder,
  refresh,
}: { activityId: Id; reminder: Reminder } & Pick<Props, 'refresh'>) {
  const look = useLook()
  useAskWhenDue([reminder.until], refresh)
  return (
    <View style={look.strip}>
      <Text style={[look.notice, look.green]}>
        {reminder.text} {!!reminder.until && <TimeLeft until={reminder.until} />}
      </Text>
      {reminder.event && <SubscribeButton activityId={activityId} event={reminder.event} />}
    </View>
  )
}

function SubscribeButton({ activityId, event }: { activityId: Id; event: AppTemplateEvent }) {
  const look = useLook()
  const [isSubscribed, setSubscribed] = useState(false)
  const subscribe = useAction(async () => {
    if (!checkLoginByTenant()) return
    const isDone = await tryAppSubscribeByType(event, { objValue: activityId })
    setSubscribed(isDone)
    showToast({ title: isDone ? '订阅成功' : '订阅失败，请稍后再试' })
  })
  return (
    <Pressable
      role="button"
      disabled={isSubscribed}
      {...useTouchArea()}
      style={look.remind}
      onPress={() => subscribe.run()}
    >
      <Text style={[look.remindText, look.green]}>{isSubscribed ? '已订阅' : '订阅'}</Text>
    </Pressable>
  )
}

const TimeLeft = ({ until }: { until: string }) => (
  <Text>{formatTimeLeft(useDeadline(until)) || '0天00:00:00'}</Text>
)

const useLook = createLook({
  bar: { borderTopWidth: 2, borderColor: 'rgba(0, 0, 0, 0.1)', backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  strip: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingHorizontal: 32,
    backgroundColor: 'rgba(0, 112, 70, 0.08)',
  },
  green: { color: '#007046' },
  notice: { flex: 1, fontSize: 24 },
  remind: {
    minWidth: 68,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: '#007046',
  },
  remindText: { fontSize: 20 },
  button: {
    width: 686,
    height: 80,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 20,
    borderRadius: 40,
  },
  disabled: { backgroundColor: '#c2c2c2' },
  done: { borderWidth: 2, borderColor: '#007046', backgroundColor: '#fff' },
  label: { fontSize: 30, color: '#fff' },
})
