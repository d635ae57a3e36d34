import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  rank?: number | null
  title?: string | null
  /** The lines of figures below the title. */
  lines: string[]
  avatar?: string | null
  avatarSize: number
  onPress: () => void
}

const medals = ['content/note-rank1.png', 'content/note-rank2.png', 'content/note-rank3.png']

/** A note in a ranking. */
export function RankedEntry({ rank, title, lines, avatar, avatarSize, onPress }: Props) {
  const look = useLook()
  const medal = medals[Number(rank) - 1]
  return (
    <Pressable role="link" style={look.entry} onPress={onPress}>
      <View style={look.rank}>
        {medal ? (
          <ImagePlus
            src={getImageUrlByGlobal(medal)}
            alt={`排名 ${rank ?? ''}`}
            mode="aspectFit"
            style={look.medal}
          />
        ) : (
          <>
            <Text style={look.rankLabel}>排名</Text>
            <Text style={look.place}>{rank}</Text>
          </>
        )}
      </View>
      <View style={look.separator} />
      <View style={look.note}>
        <Text numberOfLines={1} style={look.title}>
          {title}
        </Text>
        {lines.map((line) => (
          <Text key={line} style={look.figures}>
            {line}
          </Text>
        ))}
      </View>
      <Avatar src={avatar ?? undefined} size={avatarSize} />
    </Pressable>
  )
}

const useLook = createLook({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 20 },
  rank: { minWidth: 60, alignItems: 'center' },
  medal: { width: 60, height: 60 },
  rankLabel: { fontSize: 20, color: '#999' },
  place: { fontSize: 32, fontWeight: 600, color: '#333' },
  separator: { width: 1, height: 56, backgroundColor: '#e3e3e3' },
  note: { flex: 1, gap: 6 },
  title: { maxWidth: 420, fontSize: 28, fontWeight: 500, color: '#000' },
  figures: { fontSize: 22, color: '#999' },
})
