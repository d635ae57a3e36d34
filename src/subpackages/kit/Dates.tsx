import { useState } from 'react'

import { weekDays } from '@/components/pickers/calendarDates'
import { CustomCalendar } from '@/components/pickers/CustomCalendar'
import { DatePickerView } from '@/components/pickers/DatePickerView'

import { Sample, Section } from './Section'

const marks = ['2022-05-05', '2022-05-20'].map((value) => ({ value, color: '#FF4731', markSize: 8 }))
const extraInfo = [{ value: '2022-05-08', text: '母亲节', color: '#FF5330', fontSize: 20 }]

export function Dates() {
  const [date, setDate] = useState(() => new Date(2024, 1, 29))
  const [range, setRange] = useState('点两天选一段')
  return (
    <Section title="日期">
      <Sample title="月历">
        <CustomCalendar currentView="2022-05-16" startDay={1} marks={marks} extraInfo={extraInfo} />
      </Sample>
      <Sample title={range}>
        <CustomCalendar
          isMultiSelect
          isSwiper={false}
          minDate="2024-05-06"
          currentView="2024-05-06"
          onSelectDate={({ start, end }) => setRange(end ? `${start} 至 ${end}` : `${start} 起`)}
        />
      </Sample>
      <Sample title="一周">
        <CustomCalendar view="week" startDay={1} />
      </Sample>
      <Sample title={`${date.toLocaleDateString('zh-CN')} 周${weekDays[date.getDay()] ?? ''}`}>
        <DatePickerView
          value={date}
          start={new Date(2020, 2, 15)}
          end={new Date(2024, 5, 20)}
          onChange={setDate}
        />
      </Sample>
    </Section>
  )
}
