import { LinearGradient } from 'expo-linear-gradient'
import { Fragment } from 'react'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { Icon } from './Icon'

export interface Progress {
  status: string
  time?: string | null
  stages: { icon: string; title: string }[]
  /** The place of the last stage that is lit, counted from 0. */
  current: number
  /** The way on from that stage is drawn half done. */
  isUnderWay?: boolean
}

/** How an application stands, and the stages from its filing to its end. */
export function ProgressBanner({ status, time, stages, current, isUnderWay }: Progress) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? 'transparent' : primary
  const fillAfter = (index: number) =>
    index < current ? '100%' : index === current && isUnderWay ? '50%' : 0
  return (
    <LinearGradient
      colors={[hexToRgba(color, 0.8), color]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={look.banner}
    >
      <View style={look.top}>
        <Text role="heading" style={[look.text, look.status]}>
          {status}
        </Text>
        <Text style={[look.text, look.time]}>{time}</Text>
      </View>
      <View style={look.stages}>
        {stages.map(({ icon, title }, index) => (
          <Fragment key={icon}>
            <View style={[look.stage, index > current && look.dimmed]}>
              <View style={look.disc}>
                <Icon name={icon} size={48} />
              </View>
              <Text style={[look.text, look.title]}>{title}</Text>
            </View>
            {index < stages.length - 1 && (
              <View style={look.track}>
                <View style={[look.fill, { width: fillAfter(index) }]} />
              </View>
            )}
          </Fragment>
        ))}
      </View>
    </LinearGradient>
  )
}

const useLook = createLook(
  {
    banner: { minHeight: 300, paddingHorizontal: 32, paddingTop: 32, paddingBottom: 56, overflow: 'hidden' },
    top: { flexDirection: 'row', alignItems: 'baseline', gap: 16 },
    text: { color: '#fff' },
    status: { fontSize: 32, fontWeight: 500, lineHeight: 44 },
    time: { fontSize: 20 },
    stages: { marginTop: 48, flexDirection: 'row', justifyContent: 'center' },
    stage: { minWidth: 100, alignItems: 'center', gap: 16 },
    dimmed: { opacity: 0.5 },
    disc: { borderRadius: 26 },
    title: { fontSize: 24 },
    track: {
      flex: 1,
      maxWidth: 170,
      height: 4,
      marginTop: 22,
      borderRadius: 2,
      backgroundColor: 'rgba(255, 255, 255, 0.3)',
    },
    fill: { height: 4, borderRadius: 2, backgroundColor: '#fff' },
  },
  {
    text: { color: '#000000' },
    disc: { borderWidth: 2, borderColor: '#000000', backgroundColor: '#000000' },
    track: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
    fill: { backgroundColor: '#000000' },
  },
)
