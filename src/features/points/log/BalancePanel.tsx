import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** What the account holds: "积分". */
  name: string
  /** `null` where the account does not tell it. */
  balance?: number | string | null
  picture?: string | null
  /** The icon in the simplicity look, which has none unless it is given one. */
  simpleIcon?: string
  onBalancePress?: () => void
  /** The balance could not be read. */
  onRetry?: () => unknown
  /** Without it there is no link to the rules. */
  onRulesPress?: () => void
  children?: ReactNode
}

/** What a member has in an account, at the top of its page. */
export function BalancePanel({
  name,
  balance,
  picture,
  simpleIcon,
  onBalancePress,
  onRetry,
  onRulesPress,
  children,
}: Props) {
  const look = usePanelLook()
  const { isSimple } = useThemeTones()
  const icon = isSimple ? simpleIcon : '%E7%A7%AF%E5%88%86%402x.png'
  const isMissing = balance === undefined && !!onRetry
  const amount = isMissing ? (
    <Text role="button" style={look.ink} onPress={() => void onRetry()}>
      加载失败，点击重试
    </Text>
  ) : (
    <Text style={[look.ink, look.balance]}>{balance === null ? '-' : balance}</Text>
  )
  return (
    <View style={look.panel}>
      {!isSimple && <BackgroundImage src={picture || getImageUrlByGlobal('积分明细／卡片@2x.png')} />}
      <View style={look.line}>
        {!!icon && (
          <ImagePlus
            src={getImageUrlByGlobal(icon)}
            tintColor={isSimple ? undefined : '#fff'}
            style={look.icon}
          />
        )}
        <Text style={look.ink}>可用{name}</Text>
      </View>
      {onBalancePress && !isMissing ? (
        <Pressable
          role="button"
          aria-label={balance === undefined ? `可用${name}` : undefined}
          style={look.line}
          onPress={onBalancePress}
        >
          {amount}
          <View style={look.arrow} />
        </Pressable>
      ) : (
        amount
      )}
      {children}
      {onRulesPress && (
        <Text role="link" style={[look.ink, look.rules]} onPress={onRulesPress}>
          {name}说明
        </Text>
      )}
    </View>
  )
}

interface ChipProps {
  role: 'button' | 'link'
  label: string
  onPress: () => void
  /** In place of the label, for those who see it. */
  children?: string
}

/** A small link on the panel. */
export function PanelChip({ role, label, onPress, children = label }: ChipProps) {
  const look = usePanelLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable role={role} aria-label={label} {...useTouchArea()} style={look.chip} onPress={onPress}>
      <Text style={[look.chipText, { color }]}>{children}</Text>
    </Pressable>
  )
}

/** Also for what a page puts on the panel. */
export const usePanelLook = createLook(
  {
    panel: {
      minHeight: 280,
      margin: 32,
      padding: 36,
      gap: 8,
      alignItems: 'flex-start',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: 24,
      backgroundColor: '#1d4a38',
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    ink: { flexShrink: 1, fontSize: 24, color: '#fff' },
    icon: { width: 32, height: 32 },
    balance: { minHeight: 92, fontSize: 72, lineHeight: 92, fontWeight: 600 },
    arrow: {
      width: 16,
      height: 16,
      borderTopWidth: 3,
      borderRightWidth: 3,
      borderColor: '#fff',
      transform: [{ rotate: '45deg' }],
    },
    chip: { paddingVertical: 8, paddingHorizontal: 20, borderRadius: 28, backgroundColor: '#fff' },
    chipText: { fontSize: 22 },
    rules: { position: 'absolute', top: 8, right: 8, padding: 20 },
  },
  {
    panel: {
      marginVertical: 0,
      paddingHorizontal: 0,
      borderRadius: 0,
      borderBottomWidth: 1,
      backgroundColor: 'transparent',
    },
    ink: { color: '#000' },
    arrow: { borderColor: '#000' },
    chip: { borderWidth: 1 },
    rules: { right: 0, paddingRight: 0 },
  },
)
