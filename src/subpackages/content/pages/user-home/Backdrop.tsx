import { LinearGradient } from 'expo-linear-gradient'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

/** A wash of the mall's colour behind the profile. The simplicity look has its own picture there. */
export function Backdrop() {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return <LinearGradient colors={[hexToRgba(color, 0.2), hexToRgba(color, 0)]} style={look.wash} />
}

const useLook = createLook(
  { wash: { position: 'absolute', top: 0, left: 0, right: 0, height: 420 } },
  { wash: { display: 'none' } },
)
