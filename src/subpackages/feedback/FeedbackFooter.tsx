import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

export function FeedbackFooter({ label, onPress }: { label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <SafeAreaFooter style={look.footer}>
      <ThemeButton style={look.button} onPress={onPress}>
        {label}
      </ThemeButton>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { borderTopWidth: 1, borderColor: '#edeeee' },
  button: { height: 80, marginVertical: 16, marginHorizontal: 32 },
})
