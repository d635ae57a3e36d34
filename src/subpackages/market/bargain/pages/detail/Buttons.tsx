import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

import type { Choice, Step } from './choices'

interface Props {
  choices: Choice[]
  onPress: (step: Step) => void
}

export function Buttons({ choices, onPress }: Props) {
  const look = useLook()
  if (!choices.length) return null
  return (
    <SafeAreaFooter style={look.footer}>
      {choices.map(({ text, step }, index) => (
        <ThemeButton
          key={text}
          type={index === choices.length - 1 ? 'primary' : 'default'}
          disabled={!step}
          style={look.button}
          onPress={() => step && onPress(step)}
        >
          {text}
        </ThemeButton>
      ))}
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: {
    flexDirection: 'row',
    gap: 24,
    paddingTop: 16,
    paddingHorizontal: 32,
    borderTopWidth: 1,
    borderColor: '#eee',
  },
  button: { flex: 1, minHeight: 84, marginBottom: 16 },
})
