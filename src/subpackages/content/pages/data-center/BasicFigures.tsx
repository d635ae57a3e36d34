import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { scaled, useWindow } from '@/platform/window'
import { DateScope } from '@/services/content/creatorData'

import { DataCenterChart } from './chart/DataCenterChart'
import type { TargetItem } from './metrics'
import { OptionButton } from './OptionButton'
import { Section } from './Section'
import { TargetButton } from './TargetButton'
import type { Figures } from './useFigures'

interface Props<Counts> {
  figures: Figures<Counts>
  groups: { text: string; isSelected: boolean; onPress?: () => void }[]
  targets: TargetItem[]
}

const periods = [
  { text: '近7日', metricDay: DateScope.Recent7Date },
  { text: '近30日', metricDay: DateScope.Recent30Date },
]

/** The filter, the figures of the chosen period, and the trend of the chosen figure. */
export function BasicFigures<Counts>({ figures, groups, targets }: Props<Counts>) {
  const look = useLook()
  const { width } = useWindow()
  const { choice, choose, counts, trend } = figures
  return (
    <Section title="账户基础数据">
      <FilterRow label="日期范围">
        {periods.map(({ text, metricDay }) => (
          <OptionButton
            key={text}
            text={text}
            isSelected={metricDay === choice.metricDay}
            style={look.period}
            onPress={() => choose({ metricDay })}
          />
        ))}
      </FilterRow>
      <FilterRow label="数据指标">
        {groups.map((group) => (
          <OptionButton key={group.text} {...group} style={look.group} />
        ))}
      </FilterRow>
      <View role="radiogroup" style={look.targets}>
        {targets.map((target) => (
          <TargetButton
            key={target.type}
            {...target}
            isSelected={target.type === choice.metric}
            onPress={() => choose({ metric: target.type })}
          />
        ))}
      </View>
      {(counts.failed || trend.failed) && (
        <LoadFailure
          error={counts.error ?? trend.error}
          style={look.failure}
          onRetry={() => choose({ metricDay: choice.metricDay })}
        />
      )}
      {!trend.failed && (
        <DataCenterChart
          isLoading={trend.loading}
          chartsOption={trend.data}
          chartsInitOpts={{ width: scaled(670, width), height: scaled(550, width) }}
        />
      )}
    </Section>
  )
}

function FilterRow({ label, children }: { label: string; children: ReactNode }) {
  const look = useLook()
  return (
    <View role="radiogroup" aria-label={label} style={look.row}>
      <Text style={look.label}>{label}</Text>
      {children}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 20 },
  label: { marginRight: 8, fontSize: 26, color: '#666' },
  period: { minWidth: 120 },
  group: { minWidth: 106 },
  targets: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 28,
    marginTop: 32,
  },
  failure: { paddingVertical: 64 },
})
