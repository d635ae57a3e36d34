import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showToast } from '@/platform/overlays/toast'
import type { TopicActivity } from '@/services/content/topic'
import type { Theme } from '@/store/slices/theme'
import { useStore } from '@/store/store'

/** In the simplicity look the banner is painted as the theme's buttons are. */
function gradientOf({ colorType, gradient }: Theme['button'] = {}) {
  const from = gradient?.from ?? 'transparent'
  const isHorizontal = colorType === 'gradient' && gradient?.direction === 'horizontal'
  return {
    colors: [from, colorType === 'pure' ? from : (gradient?.to ?? from)] as const,
    ...(isHorizontal && { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }),
  }
}

export function ActivityBanner({
  topicId,
  topicName,
  joinMemberNum,
  resourceUrl,
  executeStatus,
}: TopicActivity) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const button = useStore((state) => state.theme.entity?.button)

  function goToPublishNote() {
    if (executeStatus === 'COMPLETE') return showToast({ title: '抱歉，活动已结束~' })
    appRouter.navigateTo({
      url: pageUrl('/subpackages/content/pages/note-publish/index', { mode: 'normal', topicId }),
    })
  }

  return (
    <View style={[look.banner, !isSimple && { backgroundColor: primary }]}>
      {!isSimple && !!resourceUrl && <ImagePlus src={resourceUrl} style={StyleSheet.absoluteFill} />}
      <LinearGradient
        {...(isSimple ? gradientOf(button ?? undefined) : { colors: ['#0000', '#000a'] })}
        style={look.content}
      >
        <View style={look.texts}>
          <Text role="heading" numberOfLines={2} style={look.name}>{`# ${topicName ?? ''}`}</Text>
          <Text style={look.count}>{`${joinMemberNum ?? '-'}人参与`}</Text>
        </View>
        <Pressable role="button" hitSlop={6} style={look.join} onPress={goToPublishNote}>
          <Text style={[look.joinText, !isSimple && { color: primary }]}>立即参与</Text>
        </Pressable>
      </LinearGradient>
    </View>
  )
}

const useLook = createLook(
  {
    banner: { minHeight: 320, justifyContent: 'flex-end' },
    content: { flexDirection: 'row', alignItems: 'flex-end', gap: 24, padding: 32, paddingTop: 80 },
    texts: { flex: 1, gap: 8 },
    name: { fontSize: 40, fontWeight: 600, color: '#fff' },
    count: { fontSize: 24, color: '#fff' },
    join: { paddingHorizontal: 32, paddingVertical: 14, borderRadius: 40, backgroundColor: '#fff' },
    joinText: { fontSize: 26, fontWeight: 500, color: '#000' },
  },
  {
    banner: { minHeight: 0 },
    content: { paddingTop: 40 },
    name: { color: '#000' },
    count: { color: '#000' },
  },
)
