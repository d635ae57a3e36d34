import { Pressable, Text, View } from 'react-native'

import { Tip } from '@/components/bars/Tip'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { createLook } from '@/components/look'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import {
  getMessageInfos,
  type MessageType,
  messageTypeMap,
  notificationTypes,
} from '@/services/messages/message'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { useStore } from '@/store/store'

import { countUnread } from './countUnread'
import { getTimeDisplay } from './getTimeDisplay'
import { NotificationIcon } from './NotificationIcon'

/** A row for each type of notification, with its newest message. */
export function MessageNotification() {
  const look = useLook()
  return (
    <ScrollArea style={look.area} contentContainerStyle={look.rows}>
      {notificationTypes.map((messageType) => (
        <NotificationRow key={messageType} messageType={messageType} />
      ))}
    </ScrollArea>
  )
}

function NotificationRow({ messageType }: { messageType: MessageType }) {
  const look = useLook()
  const isMember = useIsLoggedIn()
  const unread = useStore((state) => countUnread(state.message.unreads, [messageType]))
  const { data, failed } = useLoadOnShow(
    isMember && (() => getMessageInfos({ page: 1, perPage: 1, messageType })),
  )
  const newest = data?.result[0]

  function describe() {
    if (!isMember) return '登录后查看'
    if (failed) return '加载失败，点击查看'
    if (newest) return newest.subject || newest.content?.msgContent
    return data && '暂无消息'
  }

  function open() {
    if (!checkLoginByTenant()) return
    appRouter.navigateTo({
      url: pageUrl('/subpackages/message-center/pages/notification-list/index', { messageType }),
    })
  }

  return (
    <Pressable role="button" style={look.row} onPress={open}>
      <NotificationIcon messageType={messageType}>
        <Tip num={unread} style={look.tip} />
      </NotificationIcon>
      <View style={look.texts}>
        <Text style={look.label}>{messageTypeMap.get(messageType)}</Text>
        <Text numberOfLines={1} style={look.detail}>
          {describe()}
        </Text>
      </View>
      <Text style={look.time}>{getTimeDisplay(newest?.createTime)}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  area: { flex: 1 },
  rows: { paddingHorizontal: 32, paddingBottom: 100 },
  row: { flexDirection: 'row', gap: 24, paddingVertical: 32, borderBottomWidth: 2, borderColor: '#e3e3e3' },
  tip: { position: 'absolute', top: 0, left: 62 },
  texts: { flex: 1, gap: 10 },
  label: { fontSize: 28, lineHeight: 42, color: '#000' },
  detail: { fontSize: 24, color: '#666666' },
  time: { fontSize: 24, lineHeight: 42, color: '#999999' },
})
