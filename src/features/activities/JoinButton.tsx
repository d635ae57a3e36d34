import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import type { MallActivityDetail } from '@/store/records/mallActivity'

import { getJoinAction } from './participation'

export function JoinButton({ activity, onPress }: { activity: MallActivityDetail; onPress: () => void }) {
  const look = useLook()
  const action = getJoinAction(activity)
  if (!action) return null
  if (action.isActive)
    return (
      <ThemeButton type="primary" style={look.button} lableStyle={look.label} onPress={onPress}>
        {action.label}
      </ThemeButton>
    )
  return (
    <View style={[look.button, look.inactive]}>
      <Text style={[look.label, look.inactiveLabel]}>{action.label}</Text>
    </View>
  )
}

const useLook = createLook({
  button: { minWidth: 152, minHeight: 56, paddingHorizontal: 12, borderRadius: 28 },
  label: { fontSize: 24 },
  inactive: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#f0f0f0' },
  inactiveLabel: { color: '#999' },
})
