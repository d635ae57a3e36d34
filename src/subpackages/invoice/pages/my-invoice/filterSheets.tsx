import { type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { InvoiceOrderType } from '@/common/enums/invoice'
import { mallNow } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

import { BarButton, ButtonBar } from '../../ButtonBar'
import { RadioButton } from '../../form/RadioButtonGroup'
import { businessKinds } from './businessKinds'
import { getMonthLabel, getMonths, getYears, type InvoicePeriod, wholeYear } from './invoicePeriod'

interface SheetProps<Value> {
  isOpened: boolean
  /** What is in force. */
  value: Value
  onConfirm: (value: Value) => void
  onClose: () => void
}

interface FilterProps<Value> extends SheetProps<Value> {
  title: string
  children: (chosen: Value, choose: (value: Value) => void) => ReactNode
}

/** What is picked in it counts only once it is confirmed. */
function FilterSheet<Value>({ title, isOpened, value, onConfirm, onClose, children }: FilterProps<Value>) {
  const [pick, setPick] = useState<{ value: Value }>()
  const chosen = pick ? pick.value : value

  function close() {
    setPick(undefined)
    onClose()
  }

  function confirm() {
    onConfirm(chosen)
    close()
  }

  return (
    <BottomSheet title={title} visible={isOpened} onBack={close}>
      {children(chosen, (next) => setPick({ value: next }))}
      <ButtonBar>
        <BarButton onPress={confirm}>确认</BarButton>
      </ButtonBar>
    </BottomSheet>
  )
}

export function MyInvoiceTypePopup(props: SheetProps<InvoiceOrderType>) {
  const look = useLook()
  return (
    <FilterSheet title="请选择业务发票类型" {...props}>
      {(chosen, choose) => (
        <View role="radiogroup" style={[look.options, look.kinds]}>
          {businessKinds.map(({ type, label }) => (
            <RadioButton
              key={type}
              label={label}
              checked={type === chosen}
              tint={0.1}
              style={look.kind}
              onPress={() => choose(type)}
            />
          ))}
        </View>
      )}
    </FilterSheet>
  )
}

export function MyInvoiceTimePopup(props: SheetProps<InvoicePeriod | undefined>) {
  const look = useLook()
  const [today] = useState(() => mallNow())
  return (
    <FilterSheet title="请选择发票时间" {...props}>
      {(chosen, choose) => (
        <View style={look.columns}>
          <View role="radiogroup" style={look.years}>
            <ScrollArea>
              {[undefined, ...getYears(today)].map((year) => (
                <Pressable
                  key={year ?? 'all'}
                  role="radio"
                  aria-checked={year === chosen?.year}
                  style={[look.year, year === chosen?.year && look.chosenYear]}
                  onPress={() => choose(year ? wholeYear(year) : undefined)}
                >
                  <Text style={look.yearLabel}>{year ?? '全部'}</Text>
                </Pressable>
              ))}
            </ScrollArea>
          </View>
          <View role="radiogroup" style={[look.options, look.months]}>
            {chosen &&
              getMonths(chosen.year, today).map((month) => (
                <RadioButton
                  key={month}
                  label={getMonthLabel(month)}
                  checked={month === chosen.month}
                  tint={0}
                  style={look.month}
                  onPress={() => choose({ ...chosen, month })}
                />
              ))}
          </View>
        </View>
      )}
    </FilterSheet>
  )
}

const useLook = createLook({
  options: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', gap: 24 },
  kinds: { padding: 32, paddingBottom: 64 },
  kind: { width: 328, minHeight: 72 },
  columns: { height: 620, flexShrink: 1, flexDirection: 'row' },
  years: { width: 200, backgroundColor: '#f6f6f6' },
  year: { minHeight: 88, alignItems: 'center', justifyContent: 'center' },
  chosenYear: { backgroundColor: '#fff' },
  yearLabel: { fontSize: 28, color: '#000' },
  months: { flex: 1, padding: 24 },
  month: {
    width: 148,
    paddingHorizontal: 0,
    borderColor: '#e3e3e3',
    borderRadius: 8,
    backgroundColor: '#fff',
  },
})
