import { Pressable, ScrollView, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { formatPrice } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { TimePeriod } from '@/services/checkout/deliveryTime'

import { type DeliveryDraft, getDates } from './deliveryDraft'

export interface TimeMenuProps {
  draft: DeliveryDraft
  isPickUp: boolean
  onDate: (index: number) => void
  onPeriod: (index: number) => void
}

const joinTimes = ({ startTime, endTime }: Pick<TimePeriod, 'startTime' | 'endTime'>) =>
  [startTime, endTime].join('-')

const describePeriod = ({ startTime, endTime, freight, bookable }: TimePeriod) =>
  [
    joinTimes({ startTime, endTime }),
    freight === 0 ? '免运费' : freight && `运费￥${formatPrice(freight)}`,
    bookable ? '可预约' : '已约满',
  ]
    .filter(Boolean)
    .join('\u00a0\u00a0')

/** The dates, and beside them the periods of the chosen one. */
export function TimeMenu({ draft, isPickUp, onDate, onPeriod }: TimeMenuProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const dates = getDates(draft)
  const periods = dates[draft.dateIndex]?.timePeriods ?? []
  return (
    <View style={look.menu}>
      <ScrollView role="tablist" style={look.dates}>
        {drawRows(dates, ({ date, description }, index) => {
          const isActive = index === draft.dateIndex
          return (
            <Pressable
              key={date}
              role="tab"
              aria-selected={isActive}
              style={[look.date, isActive && look.activeDate]}
              onPress={() => onDate(index)}
            >
              <Text style={[look.text, isActive && { color, fontWeight: 600 }]}>{description ?? date}</Text>
            </Pressable>
          )
        })}
      </ScrollView>
      <ScrollView key={draft.dateIndex} role="radiogroup" style={look.periods}>
        {drawRows(periods, (period, index) => {
          const isActive = index === draft.periodIndex
          return (
            <Pressable
              key={joinTimes(period)}
              role="radio"
              aria-checked={isActive}
              disabled={!period.bookable}
              style={[
                look.period,
                isActive && { borderColor: color, backgroundColor: hexToRgba(color, 0.05) },
              ]}
              onPress={() => onPeriod(index)}
            >
              <Text style={[look.text, !period.bookable && look.disabled, isActive && { color }]}>
                {describePeriod(period)}
              </Text>
            </Pressable>
          )
        })}
        {periods.length === 0 && (
          <View style={look.period}>
            <Text style={[look.text, look.disabled]}>{isPickUp ? '已无可自提时段' : '已无可配送时段'}</Text>
          </View>
        )}
      </ScrollView>
    </View>
  )
}

const useLook = createLook(
  {
    menu: { flex: 1, flexDirection: 'row', gap: 20 },
    dates: { width: 190, flexGrow: 0, flexShrink: 0, borderRadius: 12, backgroundColor: '#f6f6f6' },
    date: { minHeight: 88, alignItems: 'center', justifyContent: 'center' },
    activeDate: { backgroundColor: '#fff' },
    periods: { flex: 1 },
    period: {
      minHeight: 76,
      marginBottom: 12,
      paddingHorizontal: 16,
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: 12,
      borderColor: '#f0f0f0',
    },
    text: { fontSize: 24, color: '#333' },
    disabled: { color: '#bbb' },
  },
  { dates: { backgroundColor: 'transparent' }, activeDate: { backgroundColor: 'transparent' } },
)
