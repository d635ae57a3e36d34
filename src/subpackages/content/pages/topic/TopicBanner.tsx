import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Topic } from '@/services/content/topic'
import { getImageUrlByGlobal } from '@/store/theme'

import { formatParticipants } from './formatParticipants'

export function TopicBanner({ topic, participants }: { topic: Topic; participants?: number | null }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={[look.banner, { backgroundColor: primary }]}>
      {!!topic.resourceUrl && <ImagePlus src={topic.resourceUrl} style={StyleSheet.absoluteFill} />}
      <LinearGradient colors={['#0000', '#000a']} style={look.texts}>
        <View style={look.line}>
          <ImagePlus src={getImageUrlByGlobal('content/hash.png')} tintColor="#fff" style={look.hash} />
          <Text role="heading" numberOfLines={1} style={look.name}>
            {topic.name}
          </Text>
        </View>
        <Text style={look.count}>{formatParticipants(participants)}</Text>
      </LinearGradient>
    </View>
  )
}

const useLook = createLook({
  banner: { height: 280, justifyContent: 'flex-end' },
  texts: { gap: 8, padding: 32, paddingTop: 64 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hash: { width: 40, height: 40 },
  name: { flex: 1, fontSize: 40, fontWeight: 600, color: '#fff' },
  count: { fontSize: 24, color: '#fff' },
})
