import { Pressable, Text } from 'react-native'

import { useThemeTones } from '../hooks/useThemeTones'
import { useTouchArea } from '../hooks/useTouchArea'
import { createLook } from '../look'

interface Props {
  /** What is missing: "取货时间加载失败". */
  text?: string
  onRetry: () => unknown
}

/**
 * Stands in for a row or another small part of a page that could not be loaded, where `LoadFailure` has no room. What
 * is not known must not pass for 0 or for nothing.
 *
 *     {times.failed && <PartFailure text="取货时间加载失败" onRetry={times.reload} />}
 */
export function PartFailure({ text = '加载失败', onRetry }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable role="button" {...useTouchArea()} style={look.failure} onPress={() => void onRetry()}>
      <Text style={look.text}>{text}</Text>
      <Text style={[look.text, { color }]}>重新加载</Text>
    </Pressable>
  )
}

const useLook = createLook({
  failure: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
    padding: 16,
  },
  text: { fontSize: 26, color: '#666' },
})
