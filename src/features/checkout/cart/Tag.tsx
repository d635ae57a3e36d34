import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'
import { getGhostStyleByTheme } from '@/store/themeStyles'

/** Names a promotion or an activity. */
export function Tag({ children }: { children: string }) {
  const look = useLook()
  const isSimple = useStore(isSimplicityTheme)
  return <Text style={[look.tag, isSimple && getGhostStyleByTheme(0.1), look.borderless]}>{children}</Text>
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
  borderless: { borderWidth: 0 },
})
