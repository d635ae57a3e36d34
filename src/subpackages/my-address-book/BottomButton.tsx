import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

export function BottomButton({ children, onPress }: { children: string; onPress: () => void }) {
  const look = useLook()
  return (
    <SafeAreaFooter style={look.bar}>
      <ThemeButton style={look.button} onPress={onPress}>
        {children}
      </ThemeButton>
    </SafeAreaFooter>
  )
}

const useLook = createLook({
  bar: { alignItems: 'center', borderTopWidth: 1, borderColor: '#ebebeb', backgroundColor: '#fff' },
  button: { width: 686, height: 80, marginVertical: 16, borderRadius: 40, fontSize: 32 },
})
