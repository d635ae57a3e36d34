import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { pushAndSiteMailSceneTypeNavigateTo } from '@/links/oldLinks'
import { type MessageInfo, MessageType } from '@/services/messages/message'

import { getTimeDisplay } from '../../getTimeDisplay'
import { NotificationIcon } from '../../NotificationIcon'

interface Props {
  messageType: MessageType
  message: MessageInfo
}

export function NotificationItem({ messageType, message }: Props) {
  const look = useLook()
  const { createTime, subject, imageUrl, content, targetType, targetUrl } = message

  function followLink() {
    if (targetType) pushAndSiteMailSceneTypeNavigateTo(targetType, targetUrl ?? undefined)
  }

  return (
    <View style={look.item}>
      <Text style={look.time}>{getTimeDisplay(createTime)}</Text>
      <View style={look.row}>
        <NotificationIcon messageType={messageType} />
        <Pressable role={targetType ? 'link' : 'article'} style={look.card} onPress={followLink}>
          {messageType === MessageType.Activation ? (
            <Text style={look.subject}>{content?.msgContent}</Text>
          ) : (
            <>
              {!!subject && <Text style={look.subject}>{subject}</Text>}
              {!!imageUrl && <ImagePlus src={imageUrl} style={look.picture} />}
              {!!content?.msgContent && <Text style={look.text}>{content.msgContent}</Text>}
            </>
          )}
        </Pressable>
      </View>
    </View>
  )
}

const useLook = createLook({
  item: { gap: 20, paddingHorizontal: 32, paddingBottom: 32 },
  time: { fontSize: 24, color: '#999999', textAlign: 'center' },
  row: { flexDirection: 'row', gap: 20 },
  card: { flex: 1, gap: 16, padding: 24, borderRadius: 32, backgroundColor: '#fff' },
  subject: { fontSize: 28, lineHeight: 40, color: '#000' },
  picture: { width: 102, height: 102, borderRadius: 8, borderWidth: 1, borderColor: '#e3e3e3' },
  text: { fontSize: 24, lineHeight: 36, color: '#666666' },
})
