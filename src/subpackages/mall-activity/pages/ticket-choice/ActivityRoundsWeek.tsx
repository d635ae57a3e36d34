import { useState } from 'react'
import { Pressable, type PressableProps, Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import { useChosenInView } from '@/components/hooks/useChosenInView'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { formatDate, weekDays } from '@/components/pickers/calendarDates'
import { CustomCalendar } from '@/components/pickers/CustomCalendar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { dateObj } from '@/features/activities/activityTexts'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { TicketRoundDateInfo } from '@/store/records/mallActivityCheckout'
import { getImageUrlByGlobal } from '@/store/theme'

import { useChosenLook } from './useChosenLook'

interface Props {
  ticketRoundDateInfos: TicketRoundDateInfo[]
  currentDateIndex: number
  onDateClick: (index: number) => void
}

/** The days that have rounds, as a strip and as a calendar. The calendar is open at first. */
export function ActivityRoundsWeek({ ticketRoundDateInfos, currentDateIndex, onDateClick }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { strip, placeOf } = useChosenInView(currentDateIndex)
  const availableDates = ticketRoundDateInfos.map(({ startDate }) => formatDate(dateObj(startDate)))
  const [selectedDate, setSelectedDate] = useState(availableDates[currentDateIndex])
  const [isOpened, setOpened] = useState(true)
  const close = () => setOpened(false)

  function open() {
    setSelectedDate(availableDates[currentDateIndex])
    setOpened(true)
  }

  function confirm() {
    const index = availableDates.indexOf(selectedDate ?? '')
    if (index >= 0) onDateClick(index)
    close()
  }

  return (
    <View style={look.row}>
      <ScrollArea
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={look.row}
        {...strip}
      >
        {drawRows(availableDates, (date, index) => (
          <DateChip
            key={date}
            date={dateObj(date)}
            isChosen={index === currentDateIndex}
            onLayout={placeOf(index)}
            onPress={() => onDateClick(index)}
          />
        ))}
      </ScrollArea>
      <Pressable role="button" style={look.calendar} onPress={open}>
        <ImagePlus src={getImageUrlByGlobal('restaurant-reservation/icon_seven.png')} style={look.icon} />
        <Text style={look.small}>日历</Text>
        <ImagePlus
          src={getImageUrlByGlobal('restaurant-reservation/icon_seven-down.png')}
          style={look.arrow}
        />
      </Pressable>
      <OverlayPopup
        isOpened={isOpened}
        overlayStyle="action-sheet"
        actionSheetTitle="选择日期"
        onClose={close}
        onOverlayClick={close}
      >
        <View style={look.sheet}>
          <CustomCalendar
            isSwiper={false}
            currentView={selectedDate}
            selectedDate={selectedDate}
            selectedDateColor={primary}
            availableDates={availableDates}
            onDayClick={({ value }) => setSelectedDate(value)}
          />
          <ThemeButton style={look.confirm} onPress={confirm}>
            确定
          </ThemeButton>
        </View>
      </OverlayPopup>
    </View>
  )
}

function DateChip({ date, isChosen, ...props }: { date: Date; isChosen: boolean } & PressableProps) {
  const look = useLook()
  const { box, color } = useChosenLook(isChosen)
  return (
    <Pressable role="radio" aria-checked={isChosen} style={[look.chip, box]} {...props}>
      <Text style={[look.small, { color }]}>周{weekDays[date.getDay()]}</Text>
      <Text style={[look.day, { color }]}>{dateFormat('mm.dd', date)}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', columnGap: 16 },
  chip: { alignItems: 'center', rowGap: 4, minWidth: 124, padding: 16, borderWidth: 2, borderRadius: 12 },
  small: { fontSize: 22, color: '#333' },
  day: { fontSize: 28, fontWeight: 500 },
  calendar: { width: 80, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 36, height: 36 },
  arrow: { width: 20, height: 20 },
  sheet: { paddingHorizontal: 32, paddingBottom: 24 },
  confirm: { height: 80, borderRadius: 40 },
})
