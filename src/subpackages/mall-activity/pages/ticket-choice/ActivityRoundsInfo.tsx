import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { weekDays } from '@/components/pickers/calendarDates'
import { LoadFailure } from '@/components/states/LoadFailure'
import { dateObj } from '@/features/activities/activityTexts'
import { useActivitySwitches } from '@/features/activities/useActivitySwitches'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import type { TicketRoundDateInfo } from '@/store/records/mallActivityCheckout'

import {
  type ChoiceStatus,
  formatDay,
  formatRoundHours,
  getRoundStatus,
  getRoundsTips,
  getTicketStatus,
  hasNamedTickets,
} from '../../tickets/ticketRules'
import { ActivityRoundsWeek } from './ActivityRoundsWeek'
import { useChosenLook } from './useChosenLook'
import type { RoundChoice } from './useRoundChoice'

interface Props {
  activity: MallActivityDetail
  ticketRoundDateInfos: TicketRoundDateInfo[]
  choice: RoundChoice
}

export function ActivityRoundsInfo({ activity, ticketRoundDateInfos, choice }: Props) {
  const look = useLook()
  const wording = { type: activity.basicInfo?.type, showStock: useActivitySwitches().showStock }
  const { isTicketTypeActivity, date, load, round, ticket } = choice
  const day = [formatDay(date?.startDate), `周${weekDays[dateObj(date?.startDate).getDay()] ?? ''}`]
  return (
    <>
      <Area title="日期">
        {isTicketTypeActivity ? (
          <Option
            selected
            disabled={false}
            text={`${formatDay(date?.startDate)}-${formatDay(date?.endDate)}`}
          />
        ) : (
          <ActivityRoundsWeek
            ticketRoundDateInfos={ticketRoundDateInfos}
            currentDateIndex={choice.dateIndex}
            onDateClick={choice.onDateIndexChange}
          />
        )}
      </Area>
      {!isTicketTypeActivity && (
        <Area title="场次" tip={getRoundsTips(activity.ticketPurchaseCondition)}>
          {drawRows(choice.rounds, (each) => (
            <Option
              key={each.id}
              text={[...day, formatRoundHours(each)].join('\u00a0')}
              selected={each === round}
              {...getRoundStatus(each, wording)}
              onPress={() => choice.onRoundClick(each)}
            />
          ))}
        </Area>
      )}
      {load.failed && <LoadFailure error={load.error} style={look.failure} onRetry={load.reload} />}
      {round && hasNamedTickets(round) && (
        <Area title="票档">
          {drawRows(round.tickets, (each) => (
            <Option
              key={each.id}
              text={each.name ?? ''}
              selected={each === ticket}
              {...getTicketStatus(each, getRoundStatus(round).disabled, wording)}
              onPress={() => choice.onTicketClick(each)}
            />
          ))}
        </Area>
      )}
    </>
  )
}

function Area({ title, tip, children }: { title: string; tip?: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View role="radiogroup" aria-label={title} style={look.area}>
      <Text role="heading" style={look.title}>
        {title}
        {!!tip && <Text style={look.tip}> {tip}</Text>}
      </Text>
      {children}
    </View>
  )
}

interface OptionProps extends ChoiceStatus {
  text: string
  selected: boolean
  onPress?: () => void
}

function Option({ text, tag, selected, disabled, onPress }: OptionProps) {
  const look = useLook()
  const isChosen = selected && !disabled
  const { box, color } = useChosenLook(isChosen, disabled)
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={disabled}
      style={[look.option, box]}
      onPress={isChosen ? undefined : onPress}
    >
      <Text style={[look.text, { color }]}>{text}</Text>
      {!!tag && <Text style={[look.tag, { color, borderColor: color }]}>{tag}</Text>}
    </Pressable>
  )
}

const useLook = createLook({
  area: { rowGap: 20, paddingHorizontal: 32, paddingTop: 36 },
  title: { fontSize: 32, fontWeight: 500, color: '#000' },
  tip: { fontSize: 22, fontWeight: 400, color: '#999' },
  failure: { paddingTop: 40, paddingBottom: 40 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    padding: 24,
    borderWidth: 2,
    borderRadius: 12,
  },
  text: { flex: 1, fontSize: 28 },
  tag: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 6, fontSize: 20, lineHeight: 32 },
})
