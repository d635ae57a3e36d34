import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import { PictureButton } from './PictureButton'
import type { Sentence, Step, Strategy } from './strategies'

interface Props {
  strategy: Strategy
  buttonImage?: string | null
  onButtonClick: () => void
}

/** One way of earning chances. */
export function CardCollectionStrategy({ strategy, buttonImage, onButtonClick }: Props) {
  const look = useLook()
  const { icon, title, content, hasChance, errand, progress } = strategy
  return (
    <View style={look.block}>
      <View style={look.row}>
        <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
        <View style={look.texts}>
          <Text style={look.title}>{title}</Text>
          <Line sentence={content} />
        </View>
        <PictureButton
          label={errand?.label ?? '领取'}
          subject={title}
          picture={buttonImage}
          dimmed={!hasChance && !errand}
          onPress={onButtonClick}
        />
      </View>
      {progress && (
        <View style={look.row}>
          <Steps steps={progress.steps} />
          <View style={look.tip}>
            <Line sentence={progress.tip} />
          </View>
        </View>
      )}
    </View>
  )
}

function Line({ sentence: [before, number, after] }: { sentence: Sentence }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Text style={look.line}>
      {before}
      {number !== undefined && <Text style={{ color: primary }}>{number}</Text>}
      {after}
    </Text>
  )
}

function Steps({ steps }: { steps: Step[] }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const reached = steps.filter(({ status }) => status).length
  // Each mark stands in the middle of its share of the track.
  const share = reached === steps.length ? 1 : Math.max(reached - 0.5, 0) / steps.length
  return (
    <View style={look.steps}>
      <View style={[look.track, { backgroundColor: hexToRgba(primary, 0.1) }]}>
        <View style={[look.bar, { width: `${share * 100}%`, backgroundColor: hexToRgba(primary, 0.5) }]} />
      </View>
      {steps.map(({ reward, condition }, index) => (
        <View key={index} style={look.mark}>
          <Text style={[look.reward, { backgroundColor: primary }]}>{reward}</Text>
          <View style={[look.dot, { backgroundColor: primary }]} />
          <Text numberOfLines={1} style={look.condition}>
            {condition}
          </Text>
        </View>
      ))}
    </View>
  )
}

const useLook = createLook({
  block: { paddingVertical: 28, rowGap: 24, borderTopWidth: 1, borderTopColor: '#eee' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 20 },
  icon: { width: 72, height: 72 },
  texts: { flex: 1, rowGap: 4 },
  title: { fontSize: 28, fontWeight: 500, color: '#333' },
  line: { fontSize: 22, lineHeight: 32, color: '#999' },
  tip: { minWidth: 144, alignItems: 'center' },
  steps: { flex: 1, flexDirection: 'row' },
  // The dots stand in the middle, however large the letters: those above and below take the same room.
  track: {
    position: 'absolute',
    top: '50%',
    marginTop: -5,
    left: 0,
    right: 0,
    height: 10,
    borderRadius: 5,
    overflow: 'hidden',
  },
  bar: { height: 10 },
  mark: { flex: 1, alignItems: 'center', rowGap: 8 },
  reward: {
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 20,
    lineHeight: 32,
    color: '#fff',
  },
  dot: { width: 16, height: 16, borderRadius: 8 },
  condition: { fontSize: 20, lineHeight: 32, color: '#999' },
})
