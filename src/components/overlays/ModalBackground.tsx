import { LinearGradient } from 'expo-linear-gradient'
import { View, type ViewProps } from 'react-native'

import { useStore } from '@/store/store'
import { getColorByTheme, isSimplicityModalBackground } from '@/store/theme'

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

function inPrimaryColor(): Background {
  const color = getColorByTheme('primary') ?? 'transparent'
  return { from: color, to: color }
}

/** The panel of a modal or a sheet. In the simplicity look it is painted as the mall group's panels are. */
export function ModalBackground({ disabled, isOpposite, ...panel }: Props) {
  const type = useStore(() => isSimplicityModalBackground())
  if (!type) return <View {...panel} />
  const { from, to, direction } = disabled ? clear : (backgrounds[type] ?? inPrimaryColor())
  return (
    <LinearGradient
      {...panel}
      colors={isOpposite ? [to, from] : [from, to]}
      {...(direction === 'horizontal' && { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } })}
    />
  )
}
