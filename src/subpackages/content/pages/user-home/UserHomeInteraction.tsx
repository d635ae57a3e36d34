import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import type { MemberInteractInfo } from '@/services/content/contentUser'

const counts = [
  ['followRecordCount', '关注'],
  ['fansCount', '粉丝'],
  ['likedAndCollectCount', '获赞/收藏'],
] as const

export type CountKey = (typeof counts)[number][0]

interface Props {
  memberInteractInfo: MemberInteractInfo
  onNavigateToFollowList: (key: CountKey) => void
}

export function UserHomeInteraction({ memberInteractInfo, onNavigateToFollowList }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      {counts.map(([key, title]) => {
        const count = memberInteractInfo[key] ?? '-'
        return (
          <Pressable
            key={key}
            role="button"
            aria-label={`${title} ${count}`}
            disabled={!(Number(count) > 0)}
            style={look.item}
            onPress={() => onNavigateToFollowList(key)}
          >
            <Text numberOfLines={1} style={look.count}>
              {count}
            </Text>
            <Text style={look.title}>{title}</Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row' },
  item: { flex: 1, paddingVertical: 28, alignItems: 'center' },
  count: { fontSize: 36, fontWeight: 'bold', color: '#000000' },
  title: { marginTop: 4, fontSize: 24, color: '#666666' },
})
