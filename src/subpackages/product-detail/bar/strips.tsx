import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { mallMoment } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import { formatPrice } from '@/common/pure/prices'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { Amount, SaleTime } from '@/store/records/goods'
import { getImageUrlByGlobal } from '@/store/theme'

function Strip({ centred, children }: { centred?: boolean; children: ReactNode }) {
  const look = useLook()
  const { backgroundColor } = useThemeTones().tinted
  return <View style={[look.strip, centred && look.centred, { backgroundColor }]}>{children}</View>
}

function Figure({ children }: { children: ReactNode }) {
  const { primary } = useThemeTones()
  return <Text style={{ color: primary }}>{children}</Text>
}

export function SaleTimeHint({
  saleTime,
  phase,
  centred,
}: {
  saleTime: SaleTime
  phase: 'start' | 'end'
  centred: boolean
}) {
  const look = useLook()
  const left = useDeadline(mallMoment(phase === 'start' ? saleTime.salesStartTime : saleTime.salesEndTime))
  const { day, hour, minute, second } = calcRemainingTime(left)
  return (
    <Strip centred={centred}>
      <Text style={look.text}>
        距离{phase === 'start' ? '开售' : '结束'}还剩{' '}
        {day !== '0' && (
          <>
            <Figure>{day}</Figure>天{' '}
          </>
        )}
        <Figure>{`${hour}:${minute}:${second}`}</Figure>
      </Text>
    </Strip>
  )
}

export function FullGroupHint() {
  const look = useLook()
  return (
    <Strip centred>
      <Text style={look.text}>来晚一步，团已满</Text>
    </Strip>
  )
}

export function JoinGroupHint({ missing, closesAt }: { missing: number; closesAt: number }) {
  const look = useLook()
  const { day, hour, minute, second } = calcRemainingTime(useDeadline(closesAt))
  return (
    <Strip centred>
      <Text style={look.text}>
        还差<Figure>{missing}</Figure>人成团，剩余{' '}
        <Figure>{`${day === '0' ? '' : `${day} 天 `}${hour}:${minute}:${second}`}</Figure>
      </Text>
    </Strip>
  )
}

export function EarningsStrip({ commission, onShare }: { commission?: Amount | null; onShare: () => void }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Strip>
      <View style={[look.disc, { backgroundColor: primary }]}>
        <Image source={getImageUrlByGlobal('theme/commission.png')} tintColor="#fff" style={look.coin} />
      </View>
      <Text style={[look.text, look.earnings]}>
        最高可返<Figure>{formatPrice(commission ?? 0)}</Figure>元
      </Text>
      <ThemeButton style={look.share} onPress={onShare}>
        分享赚
      </ThemeButton>
    </Strip>
  )
}

const useLook = createLook({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 32,
  },
  centred: { justifyContent: 'center' },
  text: { fontSize: 26, color: '#333', fontVariant: ['tabular-nums'] },
  earnings: { flex: 1 },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  coin: { width: 30, height: 30 },
  share: { minHeight: 52, paddingHorizontal: 24, fontSize: 24 },
})
