/*
 * Offers ranges of points as texts in a row that scrolls sideways, marks the one that equals
 * `pointParam` and shows its remark. Ranges have no id, so they are compared by their bounds and
 * tracked by their index. A tap reports the two bounds and leaves the choice to the caller.
 */
import { Pressable, Text, View } from 'react-native'

import { useChosenInView } from '@/components/hooks/useChosenInView'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

import { Remark } from './Remark'

/** Points from `min` to `max`. A bound that is missing leaves that side open. */
export interface PointRange {
  min?: number | null
  max?: number | null
  remark?: string | null
}

export interface PointRangeStripProps {
  creditProductPoints?: PointRange[] | null
  /**
   * Left out, it equals the open range, so "全部" is marked.
   */
  pointParam?: PointRange
  isShowUnit?: boolean | null
  /** Both are missing for "全部". */
  onChangePointId?: (min: number | undefined, max: number | undefined) => void
}

/**
 * Only null and undefined leave a side open, so 0 is a real bound: 0 and 500 give "0-500", and 500
 * without a maximum gives "500以上".
 */
function describeRange({ min, max }: PointRange, unit: string) {
  if (max == null) return min == null ? '全部' : `${min}${unit}以上`
  return min == null ? `${max}${unit}以下` : `${min}-${max}${unit}`
}

/**
 * Comparing the texts makes null and a missing bound equal, and ignores the remark.
 */
const isSame = (one: PointRange, other: PointRange) => describeRange(one, '') === describeRange(other, '')

export function PointRangeStrip({
  creditProductPoints: given,
  pointParam = {},
  isShowUnit,
  onChangePointId,
}: PointRangeStripProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  // There is always a way back to all offers.
  const ranges: PointRange[] = given?.some((range) => isSame(range, {})) ? given : [{}, ...(given ?? [])]
  // -1 when nothing matches: no option is marked, and the lookup of the remark finds undefined.
  const chosen = ranges.findIndex((range) => isSame(range, pointParam))
  // Counts in `ranges`, where an added "全部" moves the given ones up by one. `placeOf` gets the
  // same index.
  const { strip, placeOf } = useChosenInView(chosen)
  // Tests what was given, since `ranges` is never empty.
  if (!given?.length) return null
  return (
    <View style={look.box}>
      <ScrollArea horizontal role="tablist" contentContainerStyle={look.strip} {...strip}>
        {ranges.map((range, index) => (
          <Pressable
            key={index}
            role="tab"
            aria-selected={index === chosen}
            hitSlop={10}
            style={look.option}
            onLayout={placeOf(index)}
            onPress={() => onChangePointId?.(range.min ?? undefined, range.max ?? undefined)}
          >
            <Text style={[look.text, index === chosen && { color: primary }]}>
              {describeRange(range, isShowUnit ? '积分' : '')}
            </Text>
          </Pressable>
        ))}
      </ScrollArea>
      <Remark text={ranges[chosen]?.remark} />
    </View>
  )
}

const useLook = createLook({
  box: { backgroundColor: '#fff' },
  strip: { minHeight: 80, alignItems: 'flex-start', paddingHorizontal: 32 },
  option: { minHeight: 52, marginTop: 12, marginRight: 32, justifyContent: 'center' },
  text: { fontSize: 28, lineHeight: 48, color: '#000' },
})
