import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { getImageUrlByGlobal } from '@/store/theme'

const glow = {
  colors: [
    'rgba(244, 180, 67, 0)',
    'rgba(238, 72, 13, 0.2)',
    'rgba(238, 42, 132, 0.2)',
    'rgba(115, 94, 255, 0.2)',
  ],
  locations: [0, 0.38, 0.69, 1],
} as const

const openMyActivities = () =>
  navigateToNamed(OperatorType.Navigate, { target: 'service.myMallAcivityOrder' })

/** The card that the calendar stands in. */
export function CalendarPanel({ onToday, children }: { onToday: () => void; children: ReactNode }) {
  const look = useLook()
  const { isSimple, primary } = useThemeTones()
  const icon = isSimple ? 'mall-activity/star.png' : 'mall-activity/icon-calendar-gift.png'
  return (
    <View style={look.panel}>
      {!isSimple && <LinearGradient {...glow} style={StyleSheet.absoluteFill} />}
      <View style={look.card}>
        <View style={look.header}>
          <Pressable role="link" {...useTouchArea()} style={look.link} onPress={openMyActivities}>
            <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
            <Text style={look.linkText}>我的活动</Text>
            <ImagePlus
              src={getImageUrlByGlobal('mall-activity/icon-calendar-arrow-right.png')}
              style={look.arrow}
            />
          </Pressable>
          {isSimple ? (
            <ThemeButton type="primary" style={look.today} lableStyle={look.todayText} onPress={onToday}>
              回今天
            </ThemeButton>
          ) : (
            <Pressable
              role="button"
              hitSlop={10}
              style={[look.today, look.outlined, { borderColor: primary }]}
              onPress={onToday}
            >
              <Text style={[look.todayText, { color: primary }]}>回今天</Text>
            </Pressable>
          )}
        </View>
        {children}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    panel: { padding: 32 },
    card: { borderRadius: 24, backgroundColor: '#fff' },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 28 },
    link: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
    icon: { width: 36, height: 36 },
    linkText: { fontSize: 28, fontWeight: 500, color: '#000' },
    arrow: { width: 24, height: 24 },
    today: { height: 48, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 24 },
    outlined: { borderWidth: 2 },
    todayText: { fontSize: 24 },
  },
  { panel: { borderBottomWidth: 1, borderColor: '#000' }, card: { backgroundColor: 'transparent' } },
)
