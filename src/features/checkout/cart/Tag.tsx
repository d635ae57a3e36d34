import { Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

/** Names a promotion or an activity. */
export function Tag({ children }: { children: string }) {
  const look = useLook()
  const { isSimple, tinted } = useThemeTones()
  return <Text style={[look.tag, isSimple && tinted]}>{children}</Text>
}

const useLook = createLook({
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 20,
    color: '#ff3b30',
    backgroundColor: 'rgba(255, 59, 48, 0.1)',
  },
})
