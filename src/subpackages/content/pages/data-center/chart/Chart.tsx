import { useId, useState } from 'react'
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native'
import Svg, { Defs, Line, LinearGradient, Polyline, Rect, Stop } from 'react-native-svg'

import { useThemeTones } from '@/components/hooks/useThemeTones'

import type { ChartOption } from './chartOptions'
import { type Plot, plot } from './plot'

interface Props {
  option: ChartOption
  width: number
  height: number
}

const TIP_WIDTH = 132

/** A line or bars. Drawn here, since the ready-made charts weigh more than a page's whole file may. */
export function Chart({ option, width, height }: Props) {
  const { primary } = useThemeTones()
  const places = plot(option, width, height)
  const { left, right, top, bottom, band, labelWidth, ticks, points } = places
  const [touch, setTouch] = useState<{ option: ChartOption; index: number }>()
  const touched = option.tooltip.show && touch?.option === option ? points[touch.index] : undefined
  const seriesName = option.legend?.data[0]
  const dashes = option.yAxis.splitLine.lineStyle.type === 'dashed' ? '4 4' : undefined

  return (
    <View style={{ width, height }}>
      <Svg width={width} height={height}>
        {ticks.map(({ value, y }) => (
          <Line
            key={value}
            x1={left}
            x2={right}
            y1={y}
            y2={y}
            stroke={value === 0 ? '#bbb' : '#e3e3e3'}
            strokeDasharray={value === 0 ? undefined : dashes}
          />
        ))}
        <Series option={option} places={places} />
        {touched && <Line x1={touched.x} x2={touched.x} y1={top} y2={bottom} stroke="#999" />}
      </Svg>
      {ticks.map(({ value, y }) => (
        <Label key={value} text={String(value)} style={{ top: y - 7, width: left - 6, textAlign: 'right' }} />
      ))}
      {points.map(({ name, value, x, hasLabel }, index) => (
        <View key={index} style={styles.layer}>
          {hasLabel && (
            <Label text={name} style={{ top: bottom + 5, left: x - labelWidth / 2, width: labelWidth }} />
          )}
          <Pressable
            role="button"
            aria-label={[name, value].join(' ')}
            style={[styles.placed, { top, left: x - band / 2, width: band, height: bottom - top }]}
            onPress={() => setTouch({ option, index })}
          />
        </View>
      ))}
      {option.legend && (
        <View style={[styles.legend, { bottom: option.legend.bottom }]}>
          <View style={[styles.swatch, { backgroundColor: primary }]} />
          <Text style={styles.legendText}>{seriesName}</Text>
        </View>
      )}
      {touched && (
        <View
          style={[styles.tip, { left: Math.max(0, Math.min(touched.x - TIP_WIDTH / 2, width - TIP_WIDTH)) }]}
        >
          <Text style={styles.tipText}>{touched.name}</Text>
          <Text style={styles.tipText}>{seriesName ? `${seriesName} ${touched.value}` : touched.value}</Text>
        </View>
      )}
    </View>
  )
}

function Label({ text, style }: { text?: string; style: TextStyle }) {
  return (
    <Text aria-hidden numberOfLines={1} allowFontScaling={false} style={[styles.label, style]}>
      {text}
    </Text>
  )
}

function Series({ option, places: { points, zero } }: { option: ChartOption; places: Plot }) {
  const id = `bars${useId().replace(/\W/g, '')}`
  const { primary } = useThemeTones()
  const [series] = option.series
  if (series.type === 'line')
    return (
      <Polyline
        points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
        fill="none"
        stroke={primary}
        strokeWidth={series.lineStyle.width}
        strokeLinejoin="round"
      />
    )
  const gradient = series.itemStyle.normal.color
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={gradient.x} y1={gradient.y} x2={gradient.x2} y2={gradient.y2}>
          {gradient.colorStops.map(({ offset, color }) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      {points.map(({ x, y }, index) => (
        <Rect
          key={index}
          x={x - series.barWidth / 2}
          y={Math.min(y, zero)}
          width={series.barWidth}
          height={Math.abs(zero - y)}
          fill={`url(#${id})`}
        />
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  placed: { position: 'absolute' },
  label: { position: 'absolute', fontSize: 10, lineHeight: 14, color: '#888', textAlign: 'center' },
  legend: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 16, height: 2 },
  legendText: { fontSize: 12, color: '#555' },
  tip: {
    position: 'absolute',
    top: 0,
    width: TIP_WIDTH,
    padding: 4,
    borderRadius: 4,
    backgroundColor: '#000b',
    pointerEvents: 'none',
  },
  tipText: { fontSize: 11, lineHeight: 15, color: '#fff', textAlign: 'center' },
})
