/*
 * Renders a short text as a one-line tag whose colours depend on the current look.
 */
import { Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

/** A word on a pale ground: red, and in the simplicity look of the theme's colour. */
export function SoftTag({ text, isOutlined }: { text: string; isOutlined?: boolean }) {
  const look = useLook()
  // The tinted style follows look.tag in the array, so whatever it sets replaces the red defaults.
  // Outside the simplicity look isOutlined has no effect.
  const { primary, isSimple, tinted } = useThemeTones()
  return (
    <Text
      numberOfLines={1}
      style={[
        look.tag,
        isSimple && tinted,
        isSimple && isOutlined && [look.outlined, { borderColor: primary }],
      ]}
    >
      {text}
    </Text>
  )
}

const useLook = createLook({
  tag: {
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: '#ffeeeb',
    fontSize: 22,
    lineHeight: 34,
    color: '#FF3215',
  },
  outlined: { borderWidth: 1 },
})
