import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

export function SubmitFooter({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const look = useLook()
  return (
    <SafeAreaFooter style={look.footer}>
      <ThemeButton disabled={disabled} style={look.button} onPress={onPress}>
        提交
      </ThemeButton>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  footer: { borderTopWidth: 1, borderTopColor: 'rgba(0, 0, 0, 0.1)' },
  button: { minHeight: 80, marginHorizontal: 32, marginVertical: 20, borderRadius: 54 },
})
