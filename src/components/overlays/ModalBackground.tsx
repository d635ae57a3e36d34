import { LinearGradient } from 'expo-linear-gradient'
import { View, type ViewProps } from 'react-native'

import { useStore } from '@/store/store'
import { isSimplicityModalBackground } from '@/store/theme'

import { useThemeTones } from '../hooks/useThemeTones'

interface Props extends ViewProps {
  /** Leaves the gradient out. */
  disabled?: boolean
  /** Swaps the gradient's ends. */
  isOpposite?: boolean
}

interface Background {
  from: string
  to: string
  direction?: 'vertical' | 'horizontal'
}

const backgrounds: Record<string, Background> = {
  tebrin: { from: '#EFEAFF', to: '#FAFAFA', direction: 'vertical' },
}

const clear: Background = { from: 'transparent', to: 'transparent' }

/** The panel of a modal or a sheet. In the simplicity look it is painted as the mall group's panels are. */
export function ModalBackground({ disabled, isOpposite, ...panel }: Props) {
  const { primary } = useThemeTones()
  const type = useStore(isSimplicityModalBackground)
  if (!type) return <View {...panel} />
  const { from, to, direction } = disabled ? clear : (backgrounds[type] ?? { from: primary, to: primary })
  return (
    <LinearGradient
      {...panel}
      colors={isOpposite ? [to, from] : [from, to]}
      {...(direction === 'horizontal' && { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } })}
    />
  )
}
